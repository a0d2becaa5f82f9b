/*
 * Couples one selected picture to the page on which it is handed in. A tapped picture arrives in
 * StoreTouchedObject, which frames it and opens the page's collider; a tap on the page then
 * submits the id of tempObjectClicked. The hooks for right and wrong answers find the submitted
 * option through ansId and show the result on it, with its sparkle or its veil. Rings and finished
 * pictures come in two sets, and Current picks the set that fits ChallengeId.
 */
namespace Tembra.Games.Assessment.Game036;

/// <summary>
/// The child selects a picture, which marks it with a frame, and hands it in by tapping the page. It may try three
/// times.
/// </summary>
public sealed class EE_Game_036ChallengeController : CheckUpController
{
    /// <summary>The opportunity that is about several places at once.</summary>
    public const int SeveralPlaces = 4;

    private const float SelectedSize = 1.2f;
    private const double GrowTime = 0.5;
    private const double QuickTime = 0.25;
    private const double SlowFade = 0.75;

    // One for each of the other opportunities.
    public required SceneObject[] objectHighlight;
    public required SceneObject[] correctAnswerObjects;

    public required SceneObject[] opp4Highlight;
    public required SceneObject[] opp4Correctobjects;
    public required SceneObject whitePage;
    public required AudioClip objectHighlightAudioClip;
    public required AudioClip optionObjSelectedSfxClip;

    /// <summary>The selected picture.</summary>
    public SceneObject? tempObjectClicked;

    /// <summary>The option that was handed in last.</summary>
    private int tempID => ansId;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    private SceneObject[] Highlights => Current(objectHighlight, opp4Highlight);
    private EE_Game_036InteractionManager Submitted => OptionObject(tempID).Require<EE_Game_036InteractionManager>();

    /// <summary>
    /// Deselect has to come first: it gives the former picture back its size and its collider, and
    /// it closes the page, which ShowSelected then opens again for the new one.
    /// </summary>
    public void StoreTouchedObject(SceneObject picture)
    {
        Deselect();
        tempObjectClicked = picture;
        ShowSelected(picture, true);
        audioManagerInstance.PlayAudioClip(optionObjSelectedSfxClip);
    }

    /// <summary>
    /// Unlike Deselect, this keeps tempObjectClicked and the colliders as they are, and the frame
    /// goes when the shrinking has ended. With nothing selected it does nothing.
    /// </summary>
    public void MakeObjectNormal()
    {
        if (tempObjectClicked is not { } picture)
            return;
        picture.StopTweens();
        picture.ScaleTo(1, QuickTime).Then(() => picture.Part(OptionPart.Mark).Active = false);
    }

    /// <summary>Puts in what the child has not found. Before the farewell that would give it away.</summary>
    public void FinishDrawing() => FadeAll([.. correctAnswerObjects, .. opp4Correctobjects], 1, SlowFade);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        (tempObjectClicked, whitePage.Require<Collider>().Enabled) = (null, false);
    }

    /// <summary>
    /// Deselect reopens the picture's collider, so that a picture once refused can be chosen again.
    /// </summary>
    protected override void OnMistakeExplained(int challenge)
    {
        Deselect();
        Fade(Submitted.incorrectOption, 0, QuickTime);
    }

    protected override void OnFeedbackOver(int challenge) => Submitted.sparkleEffect?.Active = false;

    protected override void OnChallengeStarting(int challenge) => ActivateHightlight();

    protected override void OnCorrect(Answer answer)
    {
        Submitted.sparkleEffect?.Active = true;
        FadeAll(Current(correctAnswerObjects, opp4Correctobjects), 1, QuickTime);
    }

    /// <summary>
    /// The page closes at once, so a further tap on it cannot hand in the refused picture a second
    /// time; the picture itself stays selected until Deselect.
    /// </summary>
    protected override void OnWrong(Answer answer)
    {
        whitePage.Require<Collider>().Enabled = false;
        Fade(Submitted.incorrectOption, 0.5f, SlowFade);
    }

    protected override void ReactToWrongAnswer() => ShowFrontAvatar();

    protected override void PlayCorrectSound(Answer answer) => audioManagerInstance.PlaySfxAudios(answer.IsCorrect);

    private void ActivateHightlight()
    {
        audioManagerInstance.PlayAudioClip(objectHighlightAudioClip);
        foreach (var highlight in Highlights)
            highlight.Active = true;
    }

    private void Deselect()
    {
        if (tempObjectClicked is { } picture)
            ShowSelected(picture, false);
        tempObjectClicked = null;
    }

    /// <summary>
    /// The page is open just while a picture is selected, and that picture's own collider is closed
    /// meanwhile.
    /// </summary>
    private void ShowSelected(SceneObject picture, bool isSelected)
    {
        picture.Part(OptionPart.Mark).Active = whitePage.Require<Collider>().Enabled = isSelected;
        picture.Require<Collider>().Enabled = !isSelected;
        ScaleObject(picture, isSelected ? GrowTime : QuickTime, isSelected ? SelectedSize : 1);
    }

    private static void ScaleObject(SceneObject picture, double seconds, float size)
    {
        picture.StopTweens();
        picture.ScaleTo(size, seconds).Ease(Ease.Linear);
    }

    /// <summary>
    /// ChallengeId counts from 1 and the single set leaves out number 4, so ids 1, 2 and 3 read
    /// entries 0, 1 and 2, while 5 reads entry 3.
    /// </summary>
    private SceneObject[] Current(SceneObject[] single, SceneObject[] several) =>
        ChallengeId == SeveralPlaces ? several : [single[ChallengeId - (ChallengeId < SeveralPlaces ? 1 : 2)]];

    private void FadeAll(SceneObject[] things, float alpha, double seconds)
    {
        foreach (var thing in things)
            Fade(thing, alpha, seconds);
    }
}
