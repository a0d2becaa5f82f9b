/*
 * Runs the sorting against a clock that starts with the first question. A right drop is recorded
 * and rewarded at once, and a waiting thing flies in to fill the gap. The game closes in one of
 * two ways: OnAllPlaced records a right result, or WatchTimeLimit records a wrong one and gives
 * up. The keyboard object is shared with the stage and must be told of each change to what can be
 * reached.
 */
using Tembra.Games.Challenge.Sets.ZoneSorting;

namespace Tembra.Games.Challenge.Game549;

/// <summary>
/// Three groups of two, against the clock. Every thing that is placed scores, however many tries it took.
/// </summary>
public sealed class Override_Game_549_ChallengeController : ZoneSortingController
{
    /// <summary>
    /// The scene pins its section "placed" at these times, and ReturnTime gives them back, so one
    /// value serves both sides.
    /// </summary>
    public const double _timelineJumpTimeEng = 127.8;
    public const double _timelineJumpTimeEsp = 188.25;

    private const float BelowTheStage = -10;
    private const double PlacingTime = 0.7;

    public required Override_Game_549_KeyboardAccessibilityManagerGenericScript _dropKeyboardManagerGenericScriptGame549;

    /// <summary>When the time limit began to run; null until then.</summary>
    private double? _gameStartTime;

    protected override double ReturnTime =>
        Rules.gameLangauge == Language.English ? _timelineJumpTimeEng : _timelineJumpTimeEsp;

    private Override_Game_549_KeyboardAccessibilityManagerGenericScript Keys =>
        _dropKeyboardManagerGenericScriptGame549;

    public void GameStart() => _gameStartTime = Clock.Time;

    protected override void OnFirstQuestion() => GameStart();

    protected override void WatchTimeLimit()
    {
        if (!IsTimeUp(_gameStartTime))
            return;
        // A drag by keyboard is ended first, while the options still respond, and then they are
        // locked. Without a drag this call does nothing.
        Keys.ResetInitDrag();
        ManageOptionColliderActivation(false);
        wrongSelectedOnce = IsBelowPassMark;
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, "1");
        Run(() => GiveUp(new()));
    }

    public override void SkipAnimFinished() => CallEndGame();

    /// <summary>What is left goes to its place, one after the other.</summary>
    protected override async Task ShowAnswer()
    {
        // The index is taken before the filter, because DropAnswer needs the place in the full
        // list. If options 0 and 1 are done, the first one left keeps index 2.
        foreach (var (index, option) in Options.Index().Where(entry => !entry.Item.tappedOnce))
        {
            var place = option.targetObjData.First(target => target.isCorrectTarget).targetObject;
            PlaceOption(DropAnswer(index, place));
            // Lets one thing settle before the next: three left over take 2.1 seconds.
            await WaitForSecondAsync(PlacingTime);
        }
    }

    protected override void OnAllPlaced() => QuestionAnswerResult(ChallengeId, ChallengeRecorder.Right, "1");

    protected override void OnGameEnding()
    {
        // Switches off the colliders of all but the stop button before the base class carries on
        // with the ending.
        Keys.EndGameObjectSetter();
        base.OnGameEnding();
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        // Runs once per thing and not per round, so the success count below grows with each right
        // drop. ValidateDropZone must find a zone for the answer, as its result is used unchecked.
        RecordAnswer(answer);
        PlayRewardAt(ValidateDropZone(answer)!.dropzone.Position);
        ShowSideAvatar();
        PlayAvatarAnimation(CelebrationTrigger);
        uniGameControllerInstance.successfullCompleteChallenges++;
    }

    protected override void CorrectAnsReactionAfterDrag(SceneObject currentObj, SceneObject nextObjectPos, int seqID)
    {
        // The caller must pass a seqID within nextOptions; there is no check here.
        var next = nextOptions[seqID];
        next.Parent = nextObjectPos;
        next.Position = nextObjectPos.Position with { Y = BelowTheStage };
        TransformAnimation.Fly(
            next,
            nextObjectPos.Position,
            withScaling: false,
            _ =>
            {
                // The collider and the entry in the keyboard's list wait for the landing, so that
                // mouse and arrows get the new thing at the same moment.
                next.Require<Collider>().Enabled = true;
                Keys.ReplaceInList(currentObj, next);
            }
        );
    }
}
