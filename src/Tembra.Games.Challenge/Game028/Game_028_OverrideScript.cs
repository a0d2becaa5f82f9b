namespace Tembra.Games.Challenge.Game028;

/// <summary>
/// The child marks pictures, or at last sorts them onto two boards, and hands that in on the check board. The verdict
/// goes to the challenge controller as a tap on its first option when right, and on its second when wrong.
/// </summary>
public sealed class Game_028_OverrideScript : Component
{
    public const double SelectionTime = 6.21;
    public const double WrongAnswerTime = 3.53;

    /// <summary>Two of its three pictures are wanted, and cannot be handed in one by one.</summary>
    public const int PairOpportunity = 2;
    public const int SortingOpportunity = 5;

    private const int RightVerdict = 0;
    private const int WrongVerdict = 1;
    private const float BoardReach = 3;
    private const float Dimmed = 0.5f;
    private const double FadeTime = 0.25;
    private const double SortingPace = 0.5;

    /// <summary>One picture. In the sorting opportunity, a correct one is a living thing.</summary>
    public sealed class OptionData(SpriteRenderer option_sprite, bool is_correct)
    {
        public SpriteRenderer option_Sprite => option_sprite;
        public bool is_Correct => is_correct;
        public bool is_Selected { get; set; }
    }

    public required AudioClip selectionAudioClip;

    /// <summary>The green button in it shows whether it can be pressed.</summary>
    public required SceneObject checkBoard;
    public required SceneObject livingBoard;
    public required SceneObject nonLivingBoard;
    public required Vector2[] livingBoardPosi;
    public required Vector2[] nonLivingBoardPosi;

    // The pictures of each opportunity.
    public readonly List<OptionData> opp0_List = [];
    public readonly List<OptionData> opp1_List = [];
    public readonly List<OptionData> opp2_List = [];
    public readonly List<OptionData> opp3_List = [];
    public readonly List<OptionData> opp4_List = [];
    public readonly List<OptionData> opp5_List = [];

    public int opportunity_Count;

    /// <summary>What was handed in last was right, but not all of it.</summary>
    public bool LacksSome { get; private set; }

    // What lies on each board, in the order of its coming.
    private readonly List<SceneObject> livingThingsList = [];
    private readonly List<SceneObject> nonLivingThings = [];

    private SceneObject? latestChoice;
    private Settling choosing;

    public bool IsSorting => opportunity_Count == SortingOpportunity;
    public List<OptionData>[] Opportunities => [opp0_List, opp1_List, opp2_List, opp3_List, opp4_List, opp5_List];

    private ChallengeController challengeControllerInstance => Owner.Require<ChallengeController>();
    private TimeLineManager timelineManager => Owner.Require<TimeLineManager>();
    private AudioManager audioManager => Owner.Require<AudioManager>();
    private List<OptionData> Pictures => Opportunities[opportunity_Count];

    private bool CanSubmit =>
        opportunity_Count switch
        {
            PairOpportunity => Pictures.Count(picture => !picture.is_Selected) <= 1,
            SortingOpportunity => livingThingsList.Count + nonLivingThings.Count == Pictures.Count,
            _ => Pictures.Exists(picture => picture.is_Selected),
        };

    public void Select_Option(SceneObject option)
    {
        if (!StaticGameValues.CanClickGameOptions || (option == latestChoice && !choosing.IsOver))
            return;
        Touch_Timer();
        latestChoice = option;
        choosing.Begin();
        bool status = !RecordOf(option).is_Selected;
        if (status)
            audioManager.PlayAudioClip(selectionAudioClip);
        SetOptionData(option, status);
    }

    public void Submit_Answer(SceneObject Button)
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        ButtonEffect(Button);
        Touch_Timer();
        if (opportunity_Count == SortingOpportunity)
            JudgeBoards();
        else if (Pictures.Exists(picture => picture.is_Selected))
            JudgeSelection();
    }

    /// <summary>
    /// Takes a picture onto the board that it lies near, the living one first, and says whether there was one.
    /// </summary>
    public bool DropOption(SceneObject option)
    {
        if (!IsNear(livingBoard) && !IsNear(nonLivingBoard))
            return false;
        var (own, other) = IsNear(livingBoard)
            ? (livingThingsList, nonLivingThings)
            : (nonLivingThings, livingThingsList);
        other.Remove(option);
        if (!own.Contains(option))
            own.Add(option);
        ReArrangeOptions(option, baseLocation: false);
        return true;

        bool IsNear(SceneObject board) => Vector2.Distance(option.Position, board.Position) <= BoardReach;
    }

    /// <param name="baseLocation">The picture has gone back to where it started, and lies on neither board.</param>
    public void ReArrangeOptions(SceneObject option, bool baseLocation)
    {
        if (baseLocation && !livingThingsList.Remove(option))
            nonLivingThings.Remove(option);
        foreach (
            var (thing, slot) in livingThingsList.Zip(livingBoardPosi).Concat(nonLivingThings.Zip(nonLivingBoardPosi))
        )
            thing.Position = slot;
        CheckBoardController(CanSubmit);
    }

    public void IncreamentOpportunity() => opportunity_Count++;

    /// <summary>The child has got on, and may stop and think once more.</summary>
    public void Touch_Timer() => challengeControllerInstance.promptOnce = false;

    /// <summary>Answers a tap on the wrong picture of the first opportunity, which costs nothing.</summary>
    public void WrongAnswer(SpriteRenderer option)
    {
        challengeControllerInstance.Fade(option, Dimmed, FadeTime);
        audioManager.PlayAudioClip(audioManager.wrongAnswerAudio);
        timelineManager.JumpToSpecificTime(WrongAnswerTime);
    }

    public void FadeOptionsOut(SpriteRenderer renderer) => challengeControllerInstance.Fade(renderer, 0, FadeTime);

    /// <summary>Leaves only the right pictures, and marks them; or takes what lies on the wrong board off it.</summary>
    public void ClearMistakes()
    {
        if (IsSorting)
            SendMisplacedHome();
        else
            foreach (var picture in Pictures)
                if (picture.is_Correct)
                    Mark(picture, true);
                else
                    FadeOptionsOut(picture.option_Sprite);
    }

    /// <summary>Lays the pictures that are still about onto their boards, one by one.</summary>
    public async Task SortTheRest()
    {
        foreach (var picture in Pictures)
        {
            var thing = picture.option_Sprite.Owner;
            if (livingThingsList.Contains(thing) || nonLivingThings.Contains(thing))
                continue;
            thing.Position = (picture.is_Correct ? livingBoard : nonLivingBoard).Position;
            DropOption(thing);
            audioManager.PlayAudioClip(selectionAudioClip);
            await Delay(SortingPace);
        }
    }

    public void FadeOptionsin(SpriteRenderer renderer) => challengeControllerInstance.Fade(renderer, 1, FadeTime);

    public void ButtonEffect(SceneObject button)
    {
        if (button.Scale == Vector2.One)
            StartRoutine(() => VisualEffetManager.MouseOverEffect(button));
    }

    protected override void OnEnable() => GameController.OnChallengeStart += SetCheckBoard;

    protected override void OnDisable() => GameController.OnChallengeStart -= SetCheckBoard;

    /// <summary>Left on from the last opportunity, the check board would accept two empty boards as sorted.</summary>
    private void SetCheckBoard() => CheckBoardController(CanSubmit);

    private OptionData RecordOf(SceneObject option) =>
        Pictures.Single(picture => picture.option_Sprite.Owner == option);

    private void CheckBoardController(bool on) =>
        (checkBoard.Part(Controls.GreenButton.Name).Picture().Alpha, checkBoard.Require<Collider>().Enabled) = (
            on ? 1 : Dimmed,
            on
        );

    private void SetOptionData(SceneObject option, bool status)
    {
        if (status && opportunity_Count is 3 or 4)
            Pictures.ForEach(picture => Mark(picture, false));
        Mark(RecordOf(option), status);
        CheckBoardController(CanSubmit);
        if (opportunity_Count > 0)
            return;
        challengeControllerInstance.promptOnce = true;
        timelineManager.PauseAndJumpToTime(SelectionTime);
    }

    private static void Mark(OptionData picture, bool status) =>
        picture.option_Sprite.Owner.Part(OptionPart.Mark).Active = picture.is_Selected = status;

    private void JudgeSelection()
    {
        if (Pictures.TrueForAll(picture => picture.is_Selected == picture.is_Correct))
        {
            Pictures.FindAll(picture => !picture.is_Selected).ForEach(picture => FadeOptionsOut(picture.option_Sprite));
            Accept();
            return;
        }
        var wrong = Pictures.FindAll(picture => picture is { is_Selected: true, is_Correct: false });
        LacksSome = wrong.Count == 0;
        foreach (var picture in wrong)
        {
            challengeControllerInstance.Fade(picture.option_Sprite, Dimmed, FadeTime);
            SetOptionData(picture.option_Sprite.Owner, false);
        }
        Refuse();
    }

    private void JudgeBoards()
    {
        if (SendMisplacedHome() == 0)
            Accept();
        else
            Refuse();
    }

    /// <summary>Says how many there were.</summary>
    private int SendMisplacedHome()
    {
        var misplaced = Pictures.FindAll(picture =>
            (picture.is_Correct ? nonLivingThings : livingThingsList).Contains(picture.option_Sprite.Owner)
        );
        misplaced.ForEach(picture => picture.option_Sprite.Owner.Require<Game_028_DragDrop>().ResetPosition());
        return misplaced.Count;
    }

    private void Accept()
    {
        CheckBoardController(false);
        challengeControllerInstance.CheckForCorrectAnswer(RightVerdict);
        IncreamentOpportunity();
    }

    private void Refuse() => challengeControllerInstance.CheckForCorrectAnswer(WrongVerdict);
}
