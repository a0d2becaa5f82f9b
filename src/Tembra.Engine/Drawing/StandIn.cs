namespace Tembra.Engine.Drawing;

/// <summary>Is drawn where a picture was, among the same neighbours, though that picture may have gone.</summary>
/// <param name="rank">What it sorts by once the picture has been destroyed.</param>
internal abstract class StandIn(SpriteRenderer picture, Sorted rank) : Renderer
{
    private readonly SceneObject thing = picture.Owner;

    public Sorted Rank => rank;

    /// <summary>Whether the thing, or what it belongs to, still has its place in the tree.</summary>
    public bool IsPlaced { get; set; }

    /// <summary>What a picture sorts by among the neighbours of an object that it belongs to, or among all.</summary>
    public static Sorted RankOf(SpriteRenderer picture, SceneObject? within)
    {
        Sorted rank = picture;
        for (var holder = picture.Owner; holder is not null; holder = holder == within ? null : holder.Parent)
            rank = holder.Get<SortingGroup>() ?? rank;
        return rank;
    }

    public Sorted RankWithin(SceneObject ancestor) => RankOf(picture, ancestor);

    /// <summary>Whether it belongs to an object that is there, or to any part of one that is not.</summary>
    public bool IsFor(SceneObject other) => other.IsActive ? thing == other : thing.IsWithin(other);

    protected override void OnEnable() => GameLoop.Current.DrawOrder.StandIns.Add(this);

    protected override void OnDisable() => GameLoop.Current.DrawOrder.StandIns.Remove(this);
}
