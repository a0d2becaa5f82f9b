namespace Tembra.Games.Challenge.Game464;

/// <summary>A letter, which moves its own cloud and takes taps on one stretch of the way. One letter ends each row.</summary>
public sealed class Game_464_2A_InteractionManager : GameOption<Game_464_2A_ChallangeController>
{
    public const string ExitArea = "ExitArea";
    private const string FifthLetter = "Letter_05";

    // How far along its lane the carrier is when taps are taken, when no longer, and when it has passed.
    public required float distanceToAcceptAnswer;
    public required float distanceToNotAcceptAnswer;
    public required float distanceAfterCanUpdate;

    public bool canClickClouds { get; private set; }

    private bool HasOwnRow => Game.ChallengeId == Game_464_2A_ChallangeController.OwnRowChallenge;

    private SceneObject Carrier => HasOwnRow ? Owner.Parent! : Owner.Parent!.Parent!;

    private string DesignatedLetter =>
        Game.ChallengeId switch
        {
            8 or 9 or 10 or 12 => "Letter_06",
            13 => "Letter_07",
            _ => FifthLetter,
        };

    public override void Tap()
    {
        if (canClickClouds)
            base.Tap();
    }

    protected override void OnUpdate()
    {
        Carrier.LocalPosition -= Game.Speed * Clock.Delta * Vector2.UnitX;
        var x = Carrier.LocalPosition.X;
        Owner.Require<Collider>().TakesPointer = canClickClouds =
            x < distanceToAcceptAnswer && x > distanceToNotAcceptAnswer;
        if (x >= distanceAfterCanUpdate)
            return;
        if (Owner.Name == DesignatedLetter)
            CallMethods();
        else if (!HasOwnRow)
            (Carrier.LocalPosition, Carrier.Active) = (Vector2.Zero, false);
    }

    protected override void OnOverlapBegin(Collider other) =>
        Game.stopPropmt |= other.Owner.Name == ExitArea && Owner.Name == FifthLetter;

    private void CallMethods()
    {
        (Game.Speed, Carrier.LocalPosition) = (0, Vector2.Zero);
        if (Game.CorrectAnswerGiven)
            Game.CorrectAnswerFinished();
        else
            Game.PlaySkipAnimation();
    }
}
