/*
 * Takes food by tap in the challenges with one robot and by drag in those with all three, and
 * shows it being eaten. Tapped food flies to the robot's mouth and lights the next segment of its
 * metre; dropped food goes through Deliver, which swallows it, animates the robot and lights a
 * lamp on its platform. Both ways end in Swallow, which clears shouldStayVisible, and Uneaten
 * relies on that flag to find what is left when the answer has to be shown. Arguments by robot are
 * given in the order of RobotKind.All.
 */
namespace Tembra.Games.Challenge.Game417;

/// <summary>The child feeds three robots: each alone by tapping, and then all together by dragging.</summary>
public sealed class Game_417_ChallengeController : ChallengeController
{
    /// <summary>From this challenge on all three robots are there.</summary>
    public const int FirstWithAllRobots = 4;

    /// <summary>How many a metre has.</summary>
    public const int Segments = 4;

    private const float Swallowed = 0.2f;
    private const double FlightTime = 0.3;
    private const double SwallowTime = 0.2;
    private const double DrainStep = 0.1;
    private const double ServingTime = 0.8;
    private const double CelebrationDelay = 1.3;

    // The metres' lights, from the top down.
    public required SceneObject[] greenMetre4;
    public required SceneObject[] greenMetre3;
    public required SceneObject[] greenMetre2;
    public required SceneObject[] greenMetre1;

    // The robots' platforms, with a lamp for each challenge in which all are there.
    public required SceneObject soundPlatPar;
    public required SceneObject lightPlatPar;
    public required SceneObject heatPlatPar;

    /// <summary>By challenge: the metre.</summary>
    public required SceneObject[] robotParent;
    /// <summary>
    /// Challenges with one robot use the entry before their own number, those with all robots use
    /// the kind's own entry, and the ending uses all but the first.
    /// </summary>
    public required ParticleEmitter[] sparkle;
    public required Animator robotLight;
    public required Animator robotHeat;
    public required Animator robotSound;
    public required AudioClip eatingSound;

    /// <summary>The metre's next segment, from 1.</summary>
    private int metreId = 1;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            WiggleTime = 0.5,
            GivesUpOnDrops = true,
        };

    /// <summary>
    /// Meant for the challenges with one robot, where the options share one mouth; dropped food
    /// uses its own target instead.
    /// </summary>
    private SceneObject Mouth => Options[0].targetObjData[0].targetObject!;

    /// <summary>The name of a metre's segment, from 1 at the bottom.</summary>
    public static string Segment(int level) => $"Segment {level}";

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeSpeed, 1);

    public void PlayEndGameSparkle() => Array.ForEach(sparkle[1..], one => one.Play());

    public void PlayCelebrationAnimation()
    {
        PlayAvatarAnimation(CelebrationTrigger);
        foreach (var kind in RobotKind.All)
            Robot(kind).SetTrigger(kind.Celebrates);
    }

    public void DeactivateMetre() =>
        Run(async () =>
        {
            SceneObject[][] groups = [greenMetre4, greenMetre3, greenMetre2, greenMetre1];
            // In the first challenge with all robots only the two upper levels go out; in the
            // others all four do, from the top down.
            foreach (var lights in ChallengeId == FirstWithAllRobots ? groups[..2] : groups)
            {
                Array.ForEach(lights, light => light.Active = false);
                await WaitForSecondAsync(DrainStep);
            }
        });

    /// <summary>Once the answer has been explained, the robot helps itself.</summary>
    public void EatTheRest()
    {
        // What is left flies off together, without a pause between the things, and the robot then
        // eats once for all of it.
        foreach (var (index, option) in Uneaten())
        {
            _ = StartRoutine(() => TransformCorrectAns(option.interactionObject, Mouth, FlightTime));
            Swallow(index, SwallowTime);
        }
        Eat(ansId);
    }

    public void ACtivateMetreOpp45(int optionIndex)
    {
        // Food that no robot wants has no kind and lights nothing.
        if (ChallengeId >= FirstWithAllRobots && RobotKind.For(ChallengeId, optionIndex) is { } kind)
            Of(kind, soundPlatPar, heatPlatPar, lightPlatPar).Part(HungryRobot.LampFor(ChallengeId)).Active = true;
    }

    public void PlayAnimation(int optionIndex) =>
        Run(async () =>
        {
            if (RobotKind.For(ChallengeId, optionIndex) is not { } kind)
                return;
            bool isAlone = ChallengeId < FirstWithAllRobots;
            Robot(kind).SetTrigger(kind.Eats);
            // A lone robot eats at each right answer but switches on only from the second one.
            if (isAlone && correctAnsGivenForCurrentChallenge < 2)
                return;
            await WaitForSecondAsync(kind.Pause);
            // With all robots there, the sparkle is left out when the challenge is lost, so the
            // served answer isn't celebrated, though the robot still switches on.
            if (!isAlone && !IsLost)
                sparkle[kind.Sparkle].Play();
            Robot(kind).SetTrigger(kind.SwitchesOn);
        });

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        // A right answer that leaves others to be found holds the timeline and waits; the base
        // class sees only the completing answer and wrong ones.
        if (tempIsCorrect && !challengeCompleted)
        {
            PauseTimeline();
            WaitForAnswer();
            return;
        }

        if (tempIsCorrect)
            sparkle[ChallengeId - 1].Play();
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Each challenge fills its metre from the bottom again.
        metreId = 1;
        CloseOptions();
    }

    protected override void OnCorrect(Answer answer)
    {
        // Flight and shrinking start together and last equally long, so the food is at its
        // smallest when it reaches the mouth.
        StartRoutine(() => TransformCorrectAns(answer.Object, Mouth, FlightTime));
        Swallow(answer.Index, FlightTime);
        Eat(0);
    }

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);

    protected override void ScoreCorrectDrop(Answer answer)
    {
        ShowFrontAvatar();
        // Counted first, so that the check below includes this answer. The leftover food fades
        // only when nothing more is to be given.
        CountCorrectAnswer(answer);
        if (HasAllCorrectAnswers)
            FadeRemainingOptions(answer);
        RecordAnswer(answer);
    }

    /// <summary>
    /// The reaction to the drop is held back until the food has arrived and been swallowed.
    /// </summary>
    protected override void PlaceOption(Answer answer) =>
        Deliver(answer.Index, answer.Target!, () => CorrectAnsReactionAfterDrag(answer.Object, answer.Index));

    protected override void SettleOption(Answer answer) => effectManagerInstance.ResetLayerOfOption(answer.Object);

    protected override async Task FollowUpDrop(Answer answer)
    {
        PauseTimeline();
        WaitForAnswer();
        // Earlier right drops stop here with the timeline held; the last one goes on to the
        // celebration and then the feedback.
        if (!HasAllCorrectAnswers)
            return;
        await WaitForSecondAsync(CelebrationDelay);
        PlayCelebrationAnimation();
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(FeedbackDelay);
        await PlayFeedback(answer);
    }

    /// <summary>Where all robots are there, each is given what it needs, one after another.</summary>
    protected override async Task ShowAnswer()
    {
        if (ChallengeId < FirstWithAllRobots)
        {
            await base.ShowAnswer();
            return;
        }
        // The food is served at intervals of ServingTime, so each robot's meal can be seen by
        // itself, unlike in EatTheRest.
        foreach (var (index, option) in Uneaten())
        {
            Deliver(index, option.targetObjData.Last(target => target.isCorrectTarget));
            await WaitForSecondAsync(ServingTime);
        }
    }

    /// <summary>
    /// The values must be given in the order sound, heat, light, since the kind's index in
    /// RobotKind.All picks one.
    /// </summary>
    private static T Of<T>(RobotKind kind, params T[] soundHeatLight) =>
        soundHeatLight[Array.IndexOf(RobotKind.All, kind)];

    private Animator Robot(RobotKind kind) => Of(kind, robotSound, robotHeat, robotLight);

    /// <summary>
    /// Returned as a list made beforehand, so swallowing food during a loop doesn't change what the
    /// loop goes through.
    /// </summary>
    private List<(int Index, OptionDataContainer Item)> Uneaten() =>
        [
            .. Options
                .Index()
                .Where(option => option.Item.IsCorrect && option.Item.interactionOptionData.shouldStayVisible),
        ];

    /// <summary>
    /// The flight itself doesn't scale, because the shrinking belongs to the swallowing on arrival.
    /// The optional action comes last, when the food is already out of play.
    /// </summary>
    private void Deliver(int index, TargetObjData target, Action? arrived = null) =>
        TransformAnimation.Fly(
            OptionObject(index),
            target.spriteObject!.Position,
            withScaling: false,
            _ =>
            {
                Swallow(index, SwallowTime);
                Eat(index);
                ACtivateMetreOpp45(index);
                arrived?.Invoke();
            }
        );

    private void Eat(int optionIndex)
    {
        PlayAnimation(optionIndex);
        audioManagerInstance.PlayAudioClip(eatingSound);
    }

    /// <summary>What is eaten is out of play: it can neither be given again nor fade back in.</summary>
    private void Swallow(int index, double duration)
    {
        var food = OptionObject(index);
        food.Require<Collider>().Enabled = Options[index].interactionOptionData.shouldStayVisible = false;
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(index, shouldStayVisible: false);
        StartRoutine(() => ScaleCorrectAns(food, duration));
    }

    private async Task ScaleCorrectAns(SceneObject option, double duration)
    {
        // The fade waits for the shrinking to end, so the food is down to a fifth before it begins
        // to disappear.
        await Growth.ScaleObject(option, duration, Swallowed);
        Fade(option, 0, SwallowTime);
    }

    private async Task TransformCorrectAns(SceneObject option, SceneObject target, double duration)
    {
        // Only challenges with a metre may come here, as the challenge picks it from robotParent.
        // It is read before the flight, so the light goes to the metre of the challenge in which
        // the food set off.
        var (from, metre) = (option.Position, robotParent[ChallengeId - 1]);
        await VisualEffetManager.Blend(
            option,
            duration,
            part => option.Position = Vector2.Lerp(from, target.Position, part)
        );
        // The segment is chosen on arrival, so things that fly together still light one each.
        // After the fourth the count goes on, but no further segment is looked up.
        if (metreId <= Segments)
            metre.Part(Segment(metreId)).Active = true;
        metreId++;
    }
}
