namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>Moves the road and the water, and lays the pieces that leave its trigger ahead again.</summary>
public sealed class G292_StoneTrigger : Component
{
    // In widths of a piece: how far ahead it is laid.
    public const float StoneLap = 4.49f;
    public const float ShortWaterLap = 2.789795f;
    public const float LongWaterLap = 5.57935f;

    // Within their platforms.
    public const float StoneLevel = 0.07f;
    public const float WaterLevel = 4.1f;

    private const float LastStoneLap = 4.48f;
    private const float LastStoneOverlap = 0.8f;

    public required SceneObject platform;
    public required SceneObject waterPlatform;

    /// <summary>The stones that are laid ahead until the first stretch ends.</summary>
    public required SceneObject[] stones;

    /// <summary>A piece whose width is the measure.</summary>
    public required SceneObject water;

    /// <summary>The stone that ends a stretch of road.</summary>
    public required SceneObject rStone;

    /// <summary>Stones that are put back for the second stretch, the farthest group first.</summary>
    public required OldObjects[] oldObject;

    /// <summary>By group, the stones whose places they take.</summary>
    public required ObjectsToReposition[] objectsToReposition;

    /// <summary>Units a second.</summary>
    public float speed = 10;
    public bool isPlatformMoving;
    public bool isWaterMoving;

    private float stoneSize;
    private float waterSize;

    /// <summary>The first stretch has been given its last stone, so no stone comes round any more.</summary>
    private bool isRepositioned;

    private G292_Challenge_Override game = null!;

    /// <summary>The stop sign or the gear holds the timeline. A road that ran on meanwhile would run out.</summary>
    private bool IsHeld =>
        game.timeLineControllerInstance is { isTimelinePaused: false, playableDirector.IsPlaying: false };

    public void StopWaterMoving() => isWaterMoving = false;

    public void RepositionObject()
    {
        foreach (var (old, model) in oldObject.Zip(objectsToReposition))
        foreach (var (piece, place) in old.All.Zip(model.All))
            (piece.Position, piece.Active, place.Active) = (place.Position, true, false);
        rStone.Active = false;
    }

    protected override void OnStart()
    {
        (stoneSize, waterSize) = (stones[0].Picture().LocalBounds.Width, water.Picture().LocalBounds.Width);
        game = World.Find<G292_Challenge_Override>()!;
        rStone.Active = false;
    }

    protected override void OnUpdate()
    {
        var step = Vector2.UnitX * speed * Clock.Delta;
        if (isPlatformMoving && !IsHeld)
            platform.LocalPosition -= step;
        if (isWaterMoving)
            waterPlatform.LocalPosition -= step;
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (!other.IsLive)
            return;
        var (piece, x) = (other.Owner, other.Owner.LocalPosition.X);
        if (piece.Parent == waterPlatform)
            piece.LocalPosition = new(x + waterSize * (game.trip.IsLong ? LongWaterLap : ShortWaterLap), WaterLevel);
        // The last stone bears the road beyond the bridge.
        if (piece.Parent != platform || piece == rStone)
            return;

        if (!rStone.Active && game.trip.Arrives(game.ChallengeId))
            EndRoad(x);
        if (stones.Contains(piece) && !isRepositioned)
            piece.LocalPosition = new(x + stoneSize * StoneLap, StoneLevel);
        else if (game.trip.IsLong)
            piece.Active = false;
        else
            piece.Destroy();
    }

    private void EndRoad(float leavingX)
    {
        rStone.LocalPosition = isRepositioned
            ? oldObject[0].rightStone.Hidden().LocalPosition - Vector2.UnitX * LastStoneOverlap
            : new(leavingX + stoneSize * LastStoneLap, StoneLevel);
        rStone.Active = isRepositioned = true;
    }

    public record OldObjects(
        SceneObject leftStone,
        SceneObject middleStone_1,
        SceneObject middleStone_2,
        SceneObject rightStone
    )
    {
        public SceneObject[] All => [leftStone, middleStone_1, middleStone_2, rightStone];
    }

    public sealed record ObjectsToReposition(
        SceneObject leftStone,
        SceneObject middleStone_1,
        SceneObject middleStone_2,
        SceneObject rightStone
    ) : OldObjects(leftStone, middleStone_1, middleStone_2, rightStone);
}
