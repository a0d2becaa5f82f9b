using Tembra.Games.Sets.Sticks;

namespace Tembra.Games.Challenge.Game496;

/// <summary>One end of a placed stick, and what is joined to it. A join always marks both ends.</summary>
public sealed class EndOfStick(Stick stick)
{
    /// <summary>From the middle of its stick.</summary>
    public Vector2 refPos;

    public Stick Stick => stick;
    public EndOfStick? attachedObject { get; private set; }
    public bool isOccupied => attachedObject is not null;
    public Vector2 Position => stick.Owner.Position + refPos;

    public void Join(EndOfStick other) => (attachedObject, other.attachedObject) = (other, this);

    public void Free()
    {
        attachedObject?.attachedObject = null;
        attachedObject = null;
    }
}

/// <summary>
/// A stick on the board. Picked up, it comes loose from its neighbours, and cannot be carried off the board.
/// </summary>
public sealed class Stick : LoosePiece
{
    public readonly EndOfStick[] endsOfStick;

    public Stick() => endsOfStick = [new(this), new(this)];

    /// <summary>Its index among <see cref="StickType.All"/>, which is also that of its option.</summary>
    public int Type { get; private set; }

    public override bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    public Bounds Reach => Owner.Require<Collider>().Bounds;

    protected override bool LiesAnywhere => true;
    private static Game_496_ChallengeController g496CC => World.Find<Game_496_ChallengeController>()!;

    /// <summary>Appears on the board as a copy of a stick of the tray.</summary>
    public void Lay(int type, Vector2 at)
    {
        var kind = StickType.All[type];
        (Type, endsOfStick[0].refPos, endsOfStick[1].refPos) = (type, kind.End0, kind.End1);
        (Picture.Sprite, Picture.Alpha) = (kind.Picture, 1);
        Owner.Require<BoxCollider>().Size = Vector2.Max(kind.Picture.Size, new Vector2(Scenery.SmallestTarget));
        (Owner.Position, Owner.Active, IsInHand) = (at, true, false);
        Detach();
    }

    /// <summary>This stick and all that hang together with it.</summary>
    public List<Stick> GetAllConnectedSticks()
    {
        List<Stick> group = [this];
        for (int next = 0; next < group.Count; next++)
            group.AddRange([
                .. group[next].endsOfStick.Select(end => end.attachedObject?.Stick).OfType<Stick>().Except(group),
            ]);
        return group;
    }

    protected override void OnPickUp() => Detach();

    /// <summary>Let go where it lay, it is joined as it was.</summary>
    protected override void OnCancel() => Release();

    protected override Vector2 Constrain(Vector2 position) => g496CC.playArea.Clamp(position);

    protected override bool Deliver()
    {
        g496CC.Settle(this);
        originalPosition = Owner.Position;
        return false;
    }

    private void Detach() => Array.ForEach(endsOfStick, end => end.Free());
}
