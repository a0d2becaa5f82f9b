namespace Tembra.Games.Guided.Game383;

/// <summary>The shapes of one challenge, which fade when it is over.</summary>
public sealed record OppData(IReadOnlyList<SpriteRenderer> shapeSprites);

/// <summary>Each challenge shows shapes of its own. It is an option's holder that grows or wiggles.</summary>
public sealed class GP_Game_383ChallengeController : GuidedController
{
    // By challenge.
    public required IReadOnlyList<SceneObject> oppObjs;

    public required IReadOnlyList<OppData> oppData;
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Reset = Reset.BlankFadingSprites,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RaisesMusicForDemonstration = true,
            RefreshesOptionsAtEnd = true,
            Cheer = Cheer.Plain | Cheer.Grow,
        };

    public void WiggleOption(int optionId) => OptionWiggle(optionId);

    protected override SceneObject GrowTarget(Answer answer) => answer.Object.Parent!;

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override void OnChallengeStarting(int challenge) => oppObjs[challenge - 1].Active = true;

    protected override void OnChallengeEnding(int challenge) => FadeShapes(FadeSpeed);

    protected override void OnAnswerSeen(int challenge) => FadeShapes(SkipFadeTime);

    private void FadeShapes(double seconds) => FadeEach(oppData[ChallengeId - 1].shapeSprites, 0, seconds);
}
