namespace Tembra.Games.Guided.Game520;

/// <summary>
/// Each right answer flies to its place beside an animal. The fish needs its pond before its worms, and the moose is
/// content with either of two sets of things.
/// </summary>
public sealed class Override_GP_Game_520_ChallengeController : GuidedController
{
    public const double FlightTime = 0.35;

    /// <summary>From the middle of the pond's picture, whose reeds rise above it, to its water.</summary>
    public static readonly Vector2 ToWater = new(0, -0.6f);

    private const int FishChallenge = 2;
    private const int MooseChallenge = 3;
    private const double NotYetDelay = 0.2;
    private const double FlightDelay = 0.3;
    private const double PointingTime = 0.5;
    private const double LeapTime = 0.8;

    /// <summary>The prompt of challenge 2 once the pond is found.</summary>
    public required double opp2PromptBTime;
    public required double opp2PondJumpTime;

    /// <summary>Corrects a mistake once the pond is found.</summary>
    public required double notFoodTime;
    public required SceneObject opp2Pond;
    public required SceneObject opp2Worms;
    public required SceneObject opp2GreenWorms;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<TargetObject> targetObject;
    public required SceneObject[] Opp2CorrectOptions;
    public required SceneObject Fish;
    public required SceneObject[] Opp3CorrectOptions;

    /// <summary>Either set completes challenge 3.</summary>
    public required SceneObject[] minRequiredAnswers1;
    public required SceneObject[] minRequiredAnswers2;

    private readonly List<SceneObject> givenAnswers = [];
    private bool opp2HasGivenFirstCorrect;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Grow | Cheer.Reward,
            WrongWiggle = WiggleMoment.AfterScore,
            WiggleTime = 0.3,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
            SkipFadeTime = null,
        };

    private SceneObject[] CorrectOptions => ChallengeId == FishChallenge ? Opp2CorrectOptions : Opp3CorrectOptions;

    private bool WantsWorms => ChallengeId == FishChallenge && opp2HasGivenFirstCorrect;

    protected override double PromptTime => WantsWorms ? opp2PromptBTime : Times.challangePromptTime;

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        var option = OptionObject(itemSeqId);
        opp2HasGivenFirstCorrect |= option == opp2Pond;
        if (!opp2HasGivenFirstCorrect && IsWorm(option))
            Run(AskForThePondFirst);
        else
            base.CheckForCorrectAnswer(itemSeqId);
    }

    /// <summary>Points out a thing, unless it has found its place already.</summary>
    public void WiggleOption(SceneObject option)
    {
        if (IsLeft(option))
            Wiggles.Shake(option, PointingTime);
    }

    public override void WiggleOptionInfinite(SceneObject option) => Wiggles.Rock(option);

    public void WiggleWorm() => RockIfLeft(opp2Worms);

    public void WiggleGreenWorm() => RockIfLeft(opp2GreenWorms);

    public void CorrectAnswerAnimation(SceneObject option, SceneObject target)
    {
        Wiggles.Stop(option);
        StartRoutine(() => MoveAndScale(option, target, FlightTime));
    }

    protected override void Demonstrate(int option)
    {
        base.Demonstrate(option);
        demoAnswerId++;
    }

    protected override void OnAnswer(Answer answer) => Wiggles.Stop(opp2Pond);

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
        if (answer.Challenge != MooseChallenge)
            return;
        givenAnswers.Add(answer.Object);
        if (!minRequiredAnswers1.All(givenAnswers.Contains) && !minRequiredAnswers2.All(givenAnswers.Contains))
            return;
        correctAnsGivenForCurrentChallenge = Rules.totalCorrectOptionsInEachChallenge;
        foreach (var spare in Opp3CorrectOptions.Where(IsLeft))
            SendToItsPlace(spare);
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect || IsDemonstrating)
            return;
        // A prompt that ended during the wait would hand the child a second turn too early.
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(FlightDelay);
        SendToItsPlace(answer.Object);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (challengeCompleted || !answer.IsCorrect)
            return base.PlayFeedback(answer);
        if (WantsWorms && !IsWorm(answer.Object))
            JumpToSpecificTime(opp2PondJumpTime);
        else
            WaitForAnswer();
        return Task.CompletedTask;
    }

    protected override double FeedbackTime(Answer answer) =>
        WantsWorms && !answer.IsCorrect ? notFoodTime : base.FeedbackTime(answer);

    /// <summary>The things that the child has not found go where they belong, and the fish into its pond.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var option in CorrectOptions.Where(IsLeft))
            SendToItsPlace(option);
        await WaitForSecondAsync(FlightTime);
        if (ChallengeId == FishChallenge && !opp2HasGivenFirstCorrect)
            await Fish.ArcTo(opp2Pond.Position + ToWater, height: 2, LeapTime);
    }

    private bool IsWorm(SceneObject option) => option == opp2Worms || option == opp2GreenWorms;

    private static bool IsLeft(SceneObject option) => option.Require<Collider>().Enabled;

    private static Task MoveAndScale(SceneObject objectToMove, SceneObject targetObject, double duration)
    {
        var (from, size, to, newSize) = (
            objectToMove.Position,
            objectToMove.Scale,
            targetObject.Position,
            targetObject.Scale
        );
        return VisualEffetManager.Blend(
            objectToMove,
            duration,
            part =>
                (objectToMove.Position, objectToMove.Scale) = (
                    Vector2.Lerp(from, to, part),
                    Vector2.Lerp(size, newSize, part)
                )
        );
    }

    private async Task AskForThePondFirst()
    {
        Wiggles.Stop(opp2Pond);
        SetVariablesBeforeAnswerCheck();
        timeLineControllerInstance.Pause();
        audioManagerInstance.PlaySfxAudios(false);
        await WaitForSecondAsync(NotYetDelay);
        PlayMessagePrompt();
    }

    private void SendToItsPlace(SceneObject option) =>
        CorrectAnswerAnimation(
            option,
            targetObject[ChallengeId - 1].TargetObjects[Array.IndexOf(CorrectOptions, option)]
        );

    private void RockIfLeft(SceneObject option)
    {
        if (IsLeft(option))
            Wiggles.Rock(option);
    }
}

/// <summary>The places of one challenge's right answers, in their order.</summary>
public sealed record TargetObject(SceneObject[] TargetObjects);
