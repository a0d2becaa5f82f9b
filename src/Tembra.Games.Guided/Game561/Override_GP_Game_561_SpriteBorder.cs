namespace Tembra.Games.Guided.Game561;

/// <summary>A focus frame that is taller than its picture, and taller still in the third challenge.</summary>
public sealed class Override_GP_Game_561_SpriteBorder : SpriteBorder
{
    private const int TallestChallenge = 3;

    public float OffSetY = 1;
    public float OffSetYOpp3 = 1.5f;

    protected override Bounds AreaOf(SpriteRenderer picture)
    {
        var extra = World.Find<GameController>()?.currentChallengeId == TallestChallenge ? OffSetYOpp3 : OffSetY;
        return Bounds.Around(picture.LocalBounds.Center, picture.LocalBounds.Size + Vector2.UnitY * extra);
    }
}
