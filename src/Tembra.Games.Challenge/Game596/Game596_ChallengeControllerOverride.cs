/*
 * Judges two placements as one answer. AddDropZone collects them in DropZoneGame596s, and OnUpdate
 * watches their number to show the button and introduce it once. CheckDDAnswer then compares them
 * with the expected pairs and goes on to Accept or Refuse, both of which empty the list. Accept
 * keeps a copy first, because the photos slide into the buckets only later, when the timeline
 * calls CorrectAnswerCheckOut.
 */
namespace Tembra.Games.Challenge.Game596;

/// <summary>
/// Two photos go into two buckets. With both in, a green button appears that checks them. At the end the child
/// chooses one of five photos, or the game does.
/// </summary>
public sealed class Game596_ChallengeControllerOverride : ChallengeController
{
    private const int Photos = 2;
    private const double FadeTime = 0.35;
    private const double ReactionDelay = 0.15;

    public required BucketButton greenButtonParent;

    /// <summary>The bucket for what helps.</summary>
    public required SceneObject GreenBucket;
    public required SceneObject endGameOptions;
    public required List<SceneObject> extraButtons;

    // By challenge: the prompt once both photos are in, and the words that introduce the button.
    public required List<double> updatePromptTime;
    public required List<double> greenButtonTime;
    /// <summary>
    /// The scene pins the section for the chosen photo to this time, so the two have to agree.
    /// </summary>
    public double endGameJumpTime = 472.88;

    // The slide of the photos into their buckets.
    public float MOVESPEED = 17;
    public float MOVEDISTANCE = 8;
    public float TARGETSCALE = 0.6f;

    /// <summary>By challenge: what is to be put right.</summary>
    public readonly List<SceneObject> Troubles = [];

    public readonly List<DropZoneGame596> DropZoneGame596s = [];

    private List<DropZoneGame596> dropZoneGame596CorrectAns = [];

    /// <summary>The placements of the last right check.</summary>
    private List<DropZoneGame596> dropZoneGame596S = [];

    /// <summary>The button has been introduced in this challenge.</summary>
    private bool hasIntroducedButton;
    private bool isExtraPhotoPressed;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public bool AreBucketsFull => DropZoneGame596s.Count == Photos;

    /// <summary>
    /// Null while no challenge is running or when the list has no entry for it.
    /// </summary>
    public SceneObject? Trouble => Troubles.ElementAtOrDefault(ChallengeId - 1);

    public void StartPulse() => greenButtonParent.StartPulse();

    public void StopPulse() => greenButtonParent.StopPulse();

    public void AddDropZone(SceneObject drop, SceneObject dropZone) => DropZoneGame596s.Add(new(drop, dropZone));

    /// <summary>
    /// Records are equal when their members are, and sets ignore order. Photo A in green and B in
    /// red is therefore right whichever went in first, and wrong if they are swapped.
    /// </summary>
    public bool ValidateAnswer() => dropZoneGame596CorrectAns.ToHashSet().SetEquals(DropZoneGame596s);

    public void CheckDDAnswer(int sequenceId) =>
        Run(() =>
        {
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            // A photo still being dragged would otherwise go on moving while the answer is judged.
            foreach (var option in Options)
                option.interactionObject.Require<InteractionManager>().AbandonDrag();
            // After a mistake, OnMistakeExplained turns the colliders on again.
            ManageOptionColliderActivation(false);
            var answer = TapAnswer(sequenceId, ValidateAnswer());
            return answer.IsCorrect ? Accept(answer) : Refuse(answer);
        });

    public void CorrectAnswerCheckOut() => StartRoutine(MoveAndScalePhotos);

    public void EndGamePlay(SceneObject SelectedPhoto)
    {
        // Keeps EndGamePlyViaTimeLine from choosing a second photo when the time runs out.
        isExtraPhotoPressed = true;
        // The animation of the album would work against the move to the centre.
        endGameOptions.Require<Animator>().Enabled = false;
        extraButtons.ForEach(photo => photo.Require<Collider>().Enabled = false);
        SelectedPhoto.Parent!.Scale = Vector2.One;
        SelectedPhoto.Parent.MoveTo(SelectedPhoto.Parent.Position with { X = 0 }, FadeTime);
        FadePhotos(extraButtons.Except([SelectedPhoto]), 0);
        PlayRewardAt(SelectedPhoto.Position);
        JumpToSpecificTime(endGameJumpTime);
    }

    public void EndGamePlyViaTimeLine()
    {
        if (!isExtraPhotoPressed)
            EndGamePlay(Chance.Pick(extraButtons));
    }

    /// <summary>
    /// With both photos in, a repeated prompt speaks of the button rather than of dragging.
    /// </summary>
    protected override double PromptTime =>
        AreBucketsFull ? updatePromptTime[ChallengeId - 1] : Times.challangePromptTime;

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        if (AreBucketsFull)
            StartPulse();
    }

    protected override void OnMistakeExplained(int challenge) => ManageOptionColliderActivation(true);

    public override void UpdateInteractionOptionData()
    {
        hasIntroducedButton = false;
        DropZoneGame596s.Clear();
        UpdateCorrectAnswerData();
        base.UpdateInteractionOptionData();
        // Each photo is a child of its home object, so local zero is its starting place.
        foreach (var option in Options)
            (option.interactionObject.LocalPosition, option.interactionObject.Scale) = (Vector2.Zero, Vector2.One);
        FadePhotos(Options.Select(option => option.interactionObject), 1);
    }

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Picture).Picture();

    protected override void OnUpdate()
    {
        GreenButtonManager();
        // The flag is cleared only when a challenge is set up, so the introduction does not play
        // again when the child refills the buckets after a mistake.
        if (AreBucketsFull && !hasIntroducedButton)
            GreenButtonTimelineJump();
        base.OnUpdate();
    }

    private void GreenButtonManager()
    {
        if (!AreBucketsFull)
            StopPulse();
        // Accept empties the list, which would make the button vanish early. Once the challenge is
        // completed, the timeline takes it away instead.
        if (!challengeCompleted)
            greenButtonParent.Show(AreBucketsFull);
    }

    private void GreenButtonTimelineJump()
    {
        hasIntroducedButton = true;
        timeLineControllerInstance.PauseAndJumpToTime(greenButtonTime[ChallengeId - 1]);
    }

    /// <summary>
    /// The bucket is null for a photo without a correct target. ShowAnswer relies on each photo
    /// having one.
    /// </summary>
    private void UpdateCorrectAnswerData() =>
        dropZoneGame596CorrectAns = [
            .. Options.Select(option => new DropZoneGame596(
                option.interactionObject,
                Array.Find(option.targetObjData, bucket => bucket.isCorrectTarget)?.targetObject
            )),
        ];

    private async Task Accept(Answer answer)
    {
        // A new list, since the next line empties the old one and MoveAndScalePhotos still needs
        // to know which photos to move.
        dropZoneGame596S = [.. DropZoneGame596s];
        DropZoneGame596s.Clear();
        PlayRewardAt(greenButtonParent.Owner.Position);
        CountCorrectAnswer(answer);
        RecordAnswer(answer);
        PlayCorrectSound(answer);
        await WaitForSecondAsync(ReactionDelay + FeedbackDelay);
        JumpToSpecificTime(Options[0].interactionOptionData.interactionTimeOnTimeline);
    }

    private async Task Refuse(Answer answer)
    {
        PlayWrongSound(answer);
        DropZoneGame596s.ForEach(placed => placed.DropPhoto.Require<Game596_InteractionManagerOverride>().GoHome());
        await WaitForSecondAsync(FadeTime);
        // Emptied only after the photos have had time to go home, because an empty list makes
        // OnUpdate hide the button.
        DropZoneGame596s.Clear();
        CountWrongAnswer();
        // This mistake is already counted here. Below the limit, the timeline jumps to the
        // correction; at the limit, the game gives up.
        if (wrongAnsGivenCount < WrongAnswerLimit)
        {
            RecordAnswer(answer);
            await WaitForSecondAsync(WrongDropDelay);
            JumpToSpecificTime(Options[1].interactionOptionData.interactionTimeOnTimeline);
            return;
        }
        await GiveUp(GiveUpRule.TimedOutQuietly);
    }

    protected override void OnLost(int challenge)
    {
        DropZoneGame596s.Clear();
        greenButtonParent.Show(false);
    }

    /// <summary>Each photo glides into its own bucket.</summary>
    protected override async Task ShowAnswer()
    {
        // One after the other: the second photo sets off when the first has arrived.
        foreach (var (photo, bucket) in dropZoneGame596CorrectAns)
            await photo.Require<Game596_InteractionManagerOverride>().GoInto(bucket!);
    }

    private async Task MoveAndScalePhotos()
    {
        timeLineControllerInstance.Pause();
        // Each step is worked out from these starting values, so nothing adds up over the frames.
        // At the end, each photo is MOVEDISTANCE lower and has the scale TARGETSCALE.
        var starts = dropZoneGame596S.ConvertAll(placed =>
            (placed.DropPhoto, placed.DropPhoto.Position, placed.DropPhoto.Scale)
        );
        await VisualEffetManager.Blend(
            Owner,
            MOVEDISTANCE / MOVESPEED,
            part =>
            {
                foreach (var (photo, position, scale) in starts)
                    (photo.Position, photo.Scale) = (
                        position - Vector2.UnitY * MOVEDISTANCE * part,
                        Vector2.Lerp(scale, new Vector2(TARGETSCALE), part)
                    );
            }
        );
        dropZoneGame596S.Clear();
        timeLineControllerInstance.Play();
    }

    /// <summary>
    /// Frame and picture are separate objects, so both have to be faded.
    /// </summary>
    private void FadePhotos(IEnumerable<SceneObject> photos, float alpha) =>
        FadeEach(photos.SelectMany(photo => (SceneObject[])[photo, photo.Part(OptionPart.Picture)]), alpha, FadeTime);
}
