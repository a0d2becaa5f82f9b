/*
 * Runs a game in which the child writes numbers into a row of boxes and hands it in. A number tile
 * calls FillTheAnswerToActiveObject, which writes into activeObject and moves on to the next empty
 * box; when none is left, the tiles are dimmed and the green button appears. Tapping a box empties
 * it and makes it active. A hand-in empties the wrong boxes, and once the mistake has been
 * explained, the first of them becomes active. OnOptionsShown resets this state for each
 * challenge, before anything can be written.
 */
namespace Tembra.Games.Challenge.Game603;

/// <summary>
/// Tapped numbers fill a row of boxes, the orange one first, and the green button hands the row in. A schedule marks
/// the challenge, and at the end the child taps eggs into a basket.
/// </summary>
public sealed class Override_Game_603_ChallengeController : HandInController
{
    public const int Eggs = 12;
    public const double AllEggsTime = 552.12;
    /// <summary>
    /// The triggers are named the other way round from their use: ShowButton sends poofout to bring
    /// the button and poofIn to take it away.
    /// </summary>
    public const string ButtonIn = "poofout";
    public const string ButtonAway = "poofIn";

    private const float Past = 0.4f;
    private const float Spent = 0.5f;
    private const double VanishTime = 0.35;
    private const double FlashTime = 0.2;

    // The outline of the active box, and of the other empty ones.
    public required Sprite orangeSprite;
    public required Sprite whiteSprite;

    // A number tile that has just been tapped, and at other times.
    public required Sprite orangeSpriteForOpt;
    public required Sprite whiteSpriteForOpt;

    /// <summary>Two rows, each with an entry for every challenge.</summary>
    public required SceneObject[] headerScheduleObj;

    /// <summary>The whole schedule.</summary>
    public required SceneObject fadematerial;

    // By challenge.
    public required SceneObject[] activeAnimalList;
    public required Game_603_Options[] game_603_Options_Data;
    public required double[] jump_time_AfterFillingALlAns;

    /// <summary>By box.</summary>
    public required Poof[] wrongPoofObj;

    public required Poof poofObj;
    public required Poof greenbuttonpoof;
    public required SceneObject greenButtton;
    public required AudioClip poofaudio;
    public required AudioClip greenbuttonadiuo;
    public required Override_Game_603_KeyboardAccessibilityManagerGenericScript overrideGame603Key;

    /// <summary>
    /// Null once every box is filled, and then further numbers are ignored.
    /// </summary>
    private Game_603_BoxNumberData? activeObject;
    private Game_603_BoxNumberData[] incorrectAnswerList = [];
    private bool isAllOptionsFilled;
    private bool firstpromptDone;
    private int indexEggCount;

    public Game_603_BoxNumberData[] Boxes => game_603_Options_Data[ChallengeId - 1].boxData;

    /// <summary>
    /// The flag is written only when a number goes in, and emptying a box leaves it as it was. A
    /// box that has not been filled yet therefore counts as wrong.
    /// </summary>
    private Game_603_BoxNumberData[] WrongBoxes => Array.FindAll(Boxes, box => !box.isCorrectAns);

    public void FillTheAnswerToActiveObject(Sprite? sprite, int number)
    {
        if (activeObject is not { } box)
            return;
        (box.numbersActivate.Picture().Sprite, box.numbersActivate.Picture().Alpha) = (sprite, 1);
        (box.IsFilled, box.isCorrectAns) = (true, number == box.correctNumber);
        overrideGame603Key.ReplaceObjectWithBox(box);
        MoveTheOrangeBox(box.indexActive);
    }

    /// <summary>Makes the next empty box the active one, or else offers the green button.</summary>
    public void MoveTheOrangeBox(int index)
    {
        // Looks after index first, and then from the start of the row. With boxes 0 and 3 empty in
        // a row of four, filling box 2 leads to 3, and filling 3 then leads to 0.
        activeObject = Boxes.Skip(index + 1).Concat(Boxes).FirstOrDefault(box => !box.IsFilled);
        activeObject?.highlightingObj.Picture().Sprite = orangeSprite;
        if (activeObject is not null)
            return;

        isAllOptionsFilled = true;
        if (!firstpromptDone)
            PlayMessagePrompt();
        firstpromptDone = true;
        OfferNumbers(false);
        ShowButton(true);
    }

    public void ChangeToActiveBox(Game_603_BoxNumberData box)
    {
        // The old outline turns white first and the new one orange last, so that tapping the box
        // that is already active leaves it orange.
        activeObject?.highlightingObj.Picture().Sprite = whiteSprite;
        if (box.IsFilled)
        {
            poofObj.PlayAt(box.PoofPlace);
            audioManagerInstance.PlayAudioClip(poofaudio);
        }
        if (isAllOptionsFilled)
        {
            PoofOutButton();
            OfferNumbers(true);
        }
        (isAllOptionsFilled, activeObject) = (false, box);
        Empty(box, orangeSprite);
    }

    public void PoofOutButton() => ShowButton(false);

    public async Task ChangespriteTowhite(SceneObject option)
    {
        // These 0.2 seconds are shorter than the 0.65 during which a tile refuses a second tap, so
        // the flash is over before the tile can turn orange again.
        await Wait.Seconds(FlashTime);
        option.Picture().Sprite = whiteSpriteForOpt;
    }

    public override void PlayMessagePrompt()
    {
        // A request before the row is full clears the flag, so the prompt for a full row plays
        // again when the row next fills up. MoveTheOrangeBox sets isAllOptionsFilled before it
        // calls this, because that picks the time to jump to.
        firstpromptDone &= isAllOptionsFilled;
        JumpToSpecificTime(
            isAllOptionsFilled ? jump_time_AfterFillingALlAns[ChallengeId - 1] : Times.challangePromptTime
        );
    }

    protected override void OnMistakeExplained(int challenge)
    {
        if (incorrectAnswerList is [var first, ..])
            ChangeToActiveBox(first);
        incorrectAnswerList = [];
    }

    public void FadeOutSchedule() => fadematerial.FadeTo(0, FadeSpeed);

    public void FadeInSchedule(SceneObject obj) => Fade(obj, 1);

    public void FadeOutNumbers() => FadeAllOptions(FadeSpeed);

    public void MoveObjLeftRightMotion(SceneObject obj) => obj.Play(Motions.SideToSide);

    public void PauseTimelineForEggs()
    {
        timeLineControllerInstance.Pause();
        World.Find<EndingWatch>()!.Await(PlayOn);
    }

    public void IncreaseggIndex()
    {
        // Only tapped eggs are counted: taps 1 to 11 return here, and the twelfth ends the wait
        // begun in PauseTimelineForEggs and jumps ahead.
        if (++indexEggCount < Eggs)
            return;
        World.Find<EndingWatch>()!.Done();
        timeLineControllerInstance.JumpToSpecificTime(AllEggsTime);
    }

    public void PlayEggsInBasket(SceneObject egg)
    {
        PlayRewardAt(egg.Position);
        egg.Require<Animator>().SetTrigger(Override_Game_603_InteractionManager.EggDown);
    }

    protected override void OnOptionsShown(int challenge)
    {
        (isAllOptionsFilled, firstpromptDone, incorrectAnswerList, activeObject) = (false, false, [], Boxes[0]);
        foreach (var (index, animal) in activeAnimalList.Index())
            animal.Active = index == challenge - 1;
        foreach (var (index, header) in headerScheduleObj.Index())
            Fade(header, index == challenge - 1 ? 1 : Past);
        foreach (var box in Boxes)
        {
            Fade(box.highlightingObj, 1);
            box.TakeTaps(true);
        }
        // The boxes of the challenge before are dimmed and closed to taps. For challenge 1 the
        // index is -1, which yields null and so an empty list.
        foreach (var box in game_603_Options_Data.ElementAtOrDefault(challenge - 2)?.boxData ?? [])
        {
            Fade(box.numbersActivate, Past);
            box.TakeTaps(false);
        }
    }

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    /// <summary>
    /// A right number that was taken out again keeps isCorrectAns, so IsFilled is needed as well.
    /// </summary>
    protected override bool IsSolved => Boxes.All(box => box is { isCorrectAns: true, IsFilled: true });

    protected override void OnCorrect(Answer answer) => PlayRewardAt(greenButtton.Position);

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override double SolvedTime => Times.challengeSpecialAnimTime;
    protected override double UnsolvedTime => Times.challangeAutoCompleteTime;

    protected override Task PlayFeedback(Answer answer)
    {
        incorrectAnswerList = WrongBoxes;
        if (!answer.IsCorrect)
            audioManagerInstance.PlayAudioClip(poofaudio);
        foreach (var box in incorrectAnswerList)
        {
            Empty(box, whiteSprite);
            // This leaves the number at alpha 0, which is why FillTheAnswerToActiveObject and
            // ShowAnswer set it back to 1.
            Fade(box.numbersActivate, 0, VanishTime);
            wrongPoofObj[box.indexActive].PlayAt(box.PoofPlace);
        }
        return base.PlayFeedback(answer);
    }

    protected override void OnLost(int challenge)
    {
        // PlayFeedback has already emptied the wrong boxes of a row that was handed in; this
        // clears numbers that never were.
        foreach (var box in WrongBoxes.Where(box => box.IsFilled))
            Empty(box, whiteSprite);
        if (isAllOptionsFilled)
            PoofOutButton();
    }

    /// <summary>Writes the numbers that are missing.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var box in WrongBoxes)
        {
            // The index correctNumber leads to a tile, whose picture is copied into the box.
            var (number, tile) = (box.numbersActivate.Picture(), OptionObject(box.correctNumber));
            (number.Sprite, number.Alpha) = (tile.Part(OptionPart.Picture).Picture().Sprite, 1);
            box.IsFilled = true;
            wrongPoofObj[box.indexActive].PlayAt(box.PoofPlace);
            audioManagerInstance.PlayAudioClip(poofaudio);
            await WaitForSecondAsync(FadeSpeed);
        }
    }

    private void Empty(Game_603_BoxNumberData box, Sprite outline)
    {
        (box.IsFilled, box.highlightingObj.Picture().Sprite) = (false, outline);
        overrideGame603Key.ReplaceObjectWithNumber(box);
    }

    private void OfferNumbers(bool areOffered)
    {
        ManageOptionColliderActivation(areOffered);
        FadeOptions(_ => true, FadeSpeed, areOffered ? 1 : Spent);
    }

    private void ShowButton(bool isShown)
    {
        greenButtton.Require<Collider>().Enabled = isShown;
        greenButtton.Require<Animator>().SetTrigger(isShown ? ButtonIn : ButtonAway);
        greenbuttonpoof.Play();
        audioManagerInstance.PlayAudioClip(greenbuttonadiuo);
    }
}
