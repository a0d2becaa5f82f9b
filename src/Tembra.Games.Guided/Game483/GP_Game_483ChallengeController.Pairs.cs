namespace Tembra.Games.Guided.Game483;

// Challenges come in pairs, each recorded as one question: in part A the child taps how many circles there are, and in
// part B writes their sum. The first pair is a demonstration. Here is part A, and what each part shows.
public sealed partial class GP_Game_483ChallengeController
{
    public const int RockingChallenge = 3;
    public const int RockedOption = 0;

    private const double PartBFadeTime = 0.2;
    private const double HintEvery = 1;

    /// <summary>By pair.</summary>
    public required PartBElements[] partBElements;

    public required SceneObject equationBox;
    public required SceneObject numberLine;
    public required SceneObject[] lineNumbers;
    public required SceneObject smallPurpleCircles;
    public required SceneObject smallOrangeCircles;
    public required SceneObject boxNumber1;
    public required SceneObject boxNumber2;
    public required SceneObject boxNumber3;

    private Routine? Opp3CoroutineWiggle;

    public override int DemonstratedChallenges => 2;
    private static readonly PlayRules CountingRules = PlayRules.Guided with
    {
        DemoOption = 1,
        Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        WrongWiggle = WiggleMoment.AfterScore,
        RefreshesOptionsAfterCorrect = true,
        ExtraCorrectDelay = 1,
        SkipFadeTime = 0.75,
        Cheer = Cheer.Reward | Cheer.Grow,
    };
    private static readonly PlayRules WritingRules = CountingRules with { Cheer = Cheer.None };

    public override PlayRules PlayRules => IsPartB ? WritingRules : CountingRules;

    public override int QuestionId => (ChallengeId + 1) / 2;

    private bool IsPartB => ChallengeId > 0 && ChallengeId % 2 == 0;
    private SceneObject[] Boxes => [boxNumber1, boxNumber2, boxNumber3];

    /// <summary>The index of the current pair.</summary>
    private int actualChallengeId => QuestionId - 1;

    public override void CallChallengeUpdateDelgate(bool record) => base.CallChallengeUpdateDelgate(record && IsPartB);

    public void FadeInAllOptions(float fadeTime) => FadeOptions(_ => true, fadeTime, 1);

    public void PartBElementFade(float fadeValue) =>
        FadeAll(
            [equationBox, numberLine, .. lineNumbers, smallPurpleCircles, smallOrangeCircles],
            fadeValue,
            PartBFadeTime
        );

    public void FadeBoxElements(float fadeValue) => FadeAll(Boxes, fadeValue, PartBFadeTime);

    private void ShowPair()
    {
        var pictures = partBElements[actualChallengeId];
        smallPurpleCircles.Picture().Sprite = pictures.SmallCirclesPurpleSprites;
        smallOrangeCircles.Picture().Sprite = pictures.SmallCirclesOrangeSprites;
        boxNumber1.Picture().Sprite = pictures.BoxNumber1Sprites;
        boxNumber2.Picture().Sprite = pictures.BoxNumber2Sprites;
        boxNumber3.Picture().Sprite = pictures.BoxNumber3Sprites;
    }

    /// <summary>Nobody is missed while the second half of the demonstration plays.</summary>
    protected override void OnOptionsShown(int challenge)
    {
        if (challenge == DemonstratedChallenges || challenge == DemonstratedChallenges + 1)
            GameController.CallOnInactivityStartDelegate(!IsDemonstrating);
    }

    protected override void Demonstrate(int option) => base.Demonstrate(IsPartB ? 0 : option);

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge == RockingChallenge)
            Opp3CoroutineWiggle ??= StartRoutine(Opp3WiggleContinue);
    }

    protected override void OnAnswer(Answer answer)
    {
        Opp3CoroutineWiggle?.Stop();
        Wiggles.StopAll();
    }

    /// <summary>A challenge counts as it is left, since the last box of a sum may be filled by the game.</summary>
    protected override void CountSuccess() { }

    protected override void LeaveChallenge()
    {
        uniGameControllerInstance.successfullCompleteChallenges++;
        base.LeaveChallenge();
    }

    private async Task Opp3WiggleContinue()
    {
        for (; ChallengeId == RockingChallenge; await Delay(HintEvery))
            OptionWiggle(RockedOption);
    }

    private void FadeAll(SceneObject[] things, float alpha, double seconds) =>
        Array.ForEach(things, thing => Fade(thing, alpha, seconds));
}
