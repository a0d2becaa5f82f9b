/*
 * Runs the fish challenges, some of them in two passes that share the flag firstOpp. While it is
 * set, CheckForCorrectAnswer sends taps to Rehearse, which lights each fish and, after the second,
 * jumps to the praise section. FirstOppFinish then clears the flag and the lights and jumps to the
 * second opportunity, where taps go to the base class. The times for these jumps come from the
 * fish data of the current challenge.
 */
namespace Tembra.Games.Guided.Game184;

/// <summary>
/// In challenges 2 and 3 the child first rehearses with the wrong fish dimmed, and then answers for real.
/// </summary>
public sealed class Game_GP_184_ChallengeController : ChallengeController
{
    private const int FishToRehearse = 2;
    private const double Beat = 0.5;

    /// <summary>Of a fish that keeps away, further back in the water.</summary>
    private static readonly Color Distant = new(0.4f, 0.54f, 0.66f);

    public required SceneObject hostCharacter;
    public required IReadOnlyList<FishController> FishControllers;

    /// <summary>The rehearsal is running.</summary>
    public bool firstOpp;

    /// <summary>The highlights lit in the rehearsal.</summary>
    private readonly List<SceneObject> ParticleObject = [];

    /// <summary>The fish found in the rehearsal.</summary>
    public int firstOppCount { get; private set; }

    public override PlayRules PlayRules => PlayRules.Forgiving;
    /// <summary>
    /// A rehearsed challenge asks its question in two passes, so it allows twice the replays.
    /// </summary>
    protected override int HostReplaysPerChallenge =>
        base.HostReplaysPerChallenge * (HasRehearsal(ChallengeId) ? 2 : 1);

    /// <summary>
    /// Challenges count from one and the list from zero, so challenge 2 reads entry 1.
    /// </summary>
    private FishController.FishHandler Fish => FishControllers[0].fishData[ChallengeId - 1];

    public static bool HasRehearsal(int challenge) => challenge is 2 or 3;

    protected override void OnChallengeStarting(int challenge)
    {
        (firstOpp, firstOppCount) = (HasRehearsal(challenge), 0);
        // Removes any tint left by the dimming but keeps each picture's own alpha, so a sprite
        // that is faded out does not pop into view.
        foreach (var picture in Options.SelectMany(option => option.FadingSprites()))
            picture.Color = Color.White.WithAlpha(picture.Alpha);
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        // A wrong tap in challenge 1 matches neither branch and has no effect. From challenge 2
        // on, wrong taps outside the rehearsal reach the base class.
        if (firstOpp)
            Rehearse(OptionObject(itemSeqId));
        else if (ChallengeId > 1 || Options[itemSeqId].IsCorrect)
            base.CheckForCorrectAnswer(itemSeqId);
    }

    protected override double PromptTime => firstOpp ? Fish.opPromTime : Times.challangePromptTime;

    public void FirstOppFinish()
    {
        (firstOpp, firstOppCount, promptOnce) = (false, 0, false);
        // Undoes what Light did. The list holds the marks, and each mark's parent is the fish
        // whose collider must work again, or the fish found in the rehearsal could not be tapped
        // in the second opportunity.
        foreach (var highlight in ParticleObject)
            (highlight.Active, highlight.Parent!.Require<Collider>().Enabled) = (false, true);
        ParticleObject.Clear();
        CloseOptions();
        After(Beat, StartSecondOpp);
    }

    public void FadeFishes() => TintWrongFish(Distant);

    public void FadeInFishesh() => TintWrongFish(Color.White);

    protected override void OnStart()
    {
        base.OnStart();
        hostCharacter.Require<HostController>().PlayAnimation("Sovi_Sitting_Idle");
        PlayFrontAvatar("Av_F_Tube_Idle");
        Rules.avatarSide?.Require<AvatarController>().PlayAnimation("Av_F_Tube_Idle");
    }

    /// <summary>A fish that has been found must not count twice.</summary>
    protected override void OnCorrect(Answer answer) => Light(answer.Object);

    private void Rehearse(SceneObject fish)
    {
        promptOnce = false;
        ParticleObject.Add(Light(fish));
        audioManagerInstance.PlaySfxAudios(true);
        PlayFrontAvatar("Av_F_Tube_Happy");
        // The first fish makes the count 1 and returns here; the second makes it 2 and goes on to
        // end the rehearsal.
        if (++firstOppCount < FishToRehearse)
            return;
        SetVariablesBeforeAnswerCheck();
        // The jump to the praise comes half a second later, and the pause keeps the timeline from
        // running on into another section meanwhile.
        timeLineControllerInstance.Pause();
        After(Beat, CheckCorrectAnswer);
    }

    /// <summary>
    /// Serves the rehearsal and the real answers alike. It returns the mark so that Rehearse can
    /// remember it for FirstOppFinish to switch off.
    /// </summary>
    private static SceneObject Light(SceneObject fish)
    {
        (fish.Require<Collider>().Enabled, fish.Part(OptionPart.Mark).Active) = (false, true);
        return fish.Part(OptionPart.Mark);
    }

    private void CheckCorrectAnswer() => JumpToSpecificTime(Fish.coTimeOnTL);

    private void StartSecondOpp() => JumpToSpecificTime(Fish.setUpTime);

    private void TintWrongFish(Color color)
    {
        foreach (var picture in Fish.inCorrectFish)
            picture.Picture().TintTo(color, Beat);
    }

    private void PlayFrontAvatar(string move) => Rules.avatarFront?.Require<AvatarController>().PlayAnimation(move);
}
