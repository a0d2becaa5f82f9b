/*
 * Runs a counting game in which the basket's slots are the only record of what has been picked. A
 * drop enters through CheckForDDCorrectAnswer, and PutInBasket hides the option and writes its
 * index into the first empty slot; TakeOut reverses this. The held count is read from the slots
 * and compared with the wanted number, which decides whether more may be dragged, whether the
 * button may be pressed and which feedback time applies. Arrays by challenge are read at
 * ChallengeId - 1, and arrays by place share one order.
 */
namespace Tembra.Games.Guided.Game094;

/// <summary>
/// The child fills a basket and presses the green button. At first each thing is counted aloud and the basket takes no
/// more than it needs; from challenge 4 on the child alone judges how many go in.
/// </summary>
public sealed class GP_Game_094_ChallengeController : GreenButtonController
{
    public const int FirstFreeChallenge = 4;
    private const double WaveInterval = 15;
    private const double PickingTime = 0.4;

    // By challenge.
    public required int[] noOfObjectsToDrag;
    public required double[] oppCorrectTime;
    public required double[] incorrectAns1Time;
    public required double[] incorrectAns2Time;

    public required double opp2_buttonPrompt;
    public required double opp3_buttonPrompt;
    public required SceneObject Opp2_tutHandObj;
    public required SceneObject Opp3_tutHandObj;

    // By place in the basket.
    public required SceneObject[] basketObjetTargets;
    public required SceneObject[] basketObjectLines;
    public required AudioClip[] counterAudioClips;

    public HostController? bgHostController;

    public int currentlyDraggedObjCount => basketObjetTargets.Count(IsOccupied);

    /// <summary>
    /// Nothing can be dragged in challenge 1. Challenges 2 and 3 close the basket at the exact
    /// number, while later ones keep it open even past that number.
    /// </summary>
    public bool TakesMore => ChallengeId > 1 && (IsFree || !IsSolved);

    /// <summary>
    /// With help, only the exact number can be handed in. Without help one thing is enough, so a
    /// wrong number can be submitted but an empty basket cannot.
    /// </summary>
    protected override bool CanSubmit => IsFree ? currentlyDraggedObjCount > 0 : IsSolved;
    protected override bool IsSolved => currentlyDraggedObjCount == Wanted;
    protected override double SolvedTime => oppCorrectTime[ChallengeId - 1];
    /// <summary>
    /// Meaningful only while the count is wrong. With 5 wanted, 3 held gives the time from
    /// incorrectAns1Time and 6 held the one from incorrectAns2Time.
    /// </summary>
    protected override double UnsolvedTime =>
        (currentlyDraggedObjCount < Wanted ? incorrectAns1Time : incorrectAns2Time)[ChallengeId - 1];
    public override PlayRules PlayRules { get; } =
        GreenButtonRules with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };
    private bool IsFree => ChallengeId >= FirstFreeChallenge;
    private int Wanted => noOfObjectsToDrag[ChallengeId - 1];
    /// <summary>
    /// An option still on the bush is one whose picture is enabled, because PutInBasket turns it
    /// off. It throws when none is left, so call it only while the basket is short.
    /// </summary>
    private int FirstOnBush =>
        Enumerable.Range(0, Options.Count).First(option => OptionObject(option).Picture().Enabled);

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var slot in basketObjetTargets)
            Fill(slot, option: -1);
        foreach (var option in Options)
            Show(option.interactionObject, true);
        HideHands();
    }

    protected override double PromptTime =>
        (ChallengeId, IsSolved) switch
        {
            (2, true) => opp2_buttonPrompt,
            (3, true) => opp3_buttonPrompt,
            _ => Times.challangePromptTime,
        };

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (DropAnswer(sequenceId, collidingObj).Target is null)
        {
            SendHome(optionObj, reopenInput: true);
            return;
        }
        PauseTimeline();
        // This must come before PutInBasket changes the count: with 2 held, index 2 is the clip
        // for the third thing.
        if (!IsFree)
            audioManagerInstance.PlayCharAudioSourceClip(counterAudioClips[currentlyDraggedObjCount]);
        effectManagerInstance.PutDown(optionObj);
        PutInBasket(sequenceId);
        // After the last thing needed, input stays shut until its number has been spoken, and
        // AskForButton then opens it. In every other case the child can go on at once.
        if (IsFree || !IsSolved)
            AcceptOptionInput();
        else
            After(counterAudioClips[Wanted - 1].Length, AskForButton);
    }

    public void PutInBasket(int option)
    {
        // First throws if every slot is taken, so there must be at least as many slots as options.
        var slot = basketObjetTargets.First(slot => !IsOccupied(slot));
        Show(OptionObject(option), false);
        slot.Picture().Sprite = OptionObject(option).Picture().Sprite;
        Fill(slot, option);
        slot.Play(Motions.Squash);
        audioManagerInstance.PlayAudioClip(Sounds.Drop);
    }

    /// <summary>What the slot held shows at its own place again.</summary>
    public void TakeOut(SceneObject slot)
    {
        Return(slot);
        ArriveHome(slot, reopenInput: true);
    }

    public void HideHands() => Opp2_tutHandObj.Active = Opp3_tutHandObj.Active = false;

    protected override void OnStart()
    {
        base.OnStart();
        Every(WaveInterval, StarHostHelperaWaveAnimation, firstAfter: 0);
    }

    protected override int AnswerNumber(bool isSolved) => 1;

    protected override void CallCorrectAns()
    {
        Celebrate();
        base.CallCorrectAns();
    }

    protected override void OnLost(int challenge) => HideHands();

    /// <summary>The basket comes to hold as many as were asked for.</summary>
    protected override async Task ShowAnswer()
    {
        // Surplus is taken from the last occupied slot backwards. With 3 wanted and 5 held, two
        // things go back to the bush; with 1 held, the loop below adds two, pausing after each.
        for (var held = currentlyDraggedObjCount; held > Wanted; held--)
            Return(basketObjetTargets.Last(IsOccupied));
        while (currentlyDraggedObjCount < Wanted)
        {
            PutInBasket(FirstOnBush);
            await WaitForSecondAsync(PickingTime);
        }
    }

    private void AskForButton()
    {
        promptOnce = false;
        PlayMessagePrompt();
        AcceptOptionInput();
    }

    private void StarHostHelperaWaveAnimation() => bgHostController?.PlayAnimation("WaveR");

    private void Return(SceneObject slot)
    {
        // The slot's index is needed to find the option, so the option is shown before Fill
        // overwrites that index with -1.
        Show(OptionObject(Script(slot).representsObjOfID), true);
        Fill(slot, option: -1);
    }

    /// <summary>
    /// Keeps a slot's index, picture, line and collider in step; -1 empties it. The line is found
    /// by the slot's position in basketObjetTargets, so both arrays must match. The collider is on
    /// only in free challenges, so only there can a thing be carried out again.
    /// </summary>
    private void Fill(SceneObject slot, int option)
    {
        Script(slot).representsObjOfID = option;
        slot.Picture().Enabled = basketObjectLines[Array.IndexOf(basketObjetTargets, slot)].Active = option >= 0;
        slot.Require<Collider>().Enabled = option >= 0 && IsFree;
    }

    private static void Show(SceneObject thing, bool isShown) =>
        thing.Picture().Enabled = thing.Require<Collider>().Enabled = isShown;

    private static bool IsOccupied(SceneObject slot) => Script(slot).representsObjOfID >= 0;

    private static GP_Game_094_InteractionManager Script(SceneObject slot) =>
        slot.Require<GP_Game_094_InteractionManager>();
}
