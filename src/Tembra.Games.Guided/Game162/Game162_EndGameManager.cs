/*
 * Runs the end game as a count of placed things over a paused timeline. InitEndGame numbers the
 * things and opens their places, and QuestionAsked pauses and lets the child act. A thing is then
 * placed either by CheckForAnswer after a right drop or by AutoCompleteOption after idling; both
 * raise currentSuccessfulObject and use PutAway. Once the count equals that of endData,
 * FinishIfDone closes the options and jumps to the finish.
 */
namespace Tembra.Games.Guided.Game162;

/// <summary>A thing of the end game, the places that it may be dropped on, and the picture of it put away.</summary>
public sealed record EndObjectData(
    SceneObject endObject,
    SceneObject[] targetObject,
    SceneObject targetObjectToReplace
);

/// <summary>
/// After the last challenge the child puts things in their places. For an idle child it does so one by one.
/// </summary>
public sealed class Game162_EndGameManager : Component
{
    public required IReadOnlyList<EndObjectData> endData;
    public required double promptTime;
    public required double incorrectAnswerTime;
    public required double gameFinishTime;

    /// <summary>By the number of things placed before.</summary>
    public required double[] correctAnswerClipTime;
    public required AudioClip objectPlacementClip;
    public bool isEndGameStarted;
    private int currentSuccessfulObject;

    public bool IsDone => currentSuccessfulObject == endData.Count;
    public bool IsWaiting =>
        isEndGameStarted && StaticGameValues.CanClickGameOptions && Game.timeLineControllerInstance.isTimelinePaused;

    private ChallengeController Game => Owner.Require<ChallengeController>();

    public void InitEndGame()
    {
        isEndGameStarted = true;
        Game.CloseOptions();
        foreach (var (index, entry) in endData.Index())
        {
            // The index ties the thing to its entry: its interaction reads its own targets with it
            // and hands it back to CheckForAnswer.
            entry.endObject.Require<Game162_EndGameInteraction>().sequanceId = index;
            entry.endObject.Require<Collider>().Enabled = entry.targetObject[0].Active = true;
        }
    }

    public void QuestionAsked()
    {
        Game.PauseTimeline();
        Game.AcceptOptionInput();
    }

    public void CheckForAnswer(int index)
    {
        PutAway(endData[index]);
        // The count is read before it is raised, so the first thing placed uses element 0 and the
        // third element 2, whichever things they are. The array therefore needs a time for each
        // entry.
        Game.JumpToSpecificTime(correctAnswerClipTime[currentSuccessfulObject++]);
        Game.AcceptOptionInput();
    }

    public void CorrectAnswerFinished()
    {
        // Order matters: QuestionAsked opens input again, and after the last thing FinishIfDone
        // must close it and leave the paused spot.
        QuestionAsked();
        FinishIfDone();
    }

    public void PlayEndGamePrompt()
    {
        Game.AcceptOptionInput();
        Game.JumpToSpecificTime(promptTime);
    }

    protected override void OnUpdate()
    {
        if (!IsWaiting || IsDone || Game.IdleTime <= Game.Rules.firstPromptDuration)
            return;
        AutoCompleteOption();
        // After the last thing no prompt is played, as the callback of its flight jumps to the
        // finish instead.
        if (!IsDone)
            PlayEndGamePrompt();
    }

    private void AutoCompleteOption()
    {
        StaticGameValues.StampTouch();
        var entry = endData.First(entry => entry.endObject.Active);
        // Caught in flight, it would be counted twice.
        entry.endObject.Require<Game162_EndGameInteraction>().AbandonDrag();
        entry.endObject.Require<Collider>().Enabled = false;
        // Counted at take-off, not on landing, so IsDone already holds while the last thing is in
        // the air and OnUpdate starts no further one.
        currentSuccessfulObject++;
        TransformAnimation.Fly(
            entry.endObject,
            entry.targetObject[0].Position,
            withScaling: false,
            _ =>
            {
                PutAway(entry);
                FinishIfDone();
            }
        );
    }

    private void PutAway(EndObjectData entry)
    {
        Game.audioManagerInstance.PlayAudioClip(objectPlacementClip);
        (entry.endObject.Active, entry.targetObject[0].Active, entry.targetObjectToReplace.Active) = (
            false,
            false,
            true
        );
    }

    private void FinishIfDone()
    {
        if (!IsDone)
            return;
        Game.CloseOptions();
        Game.JumpToSpecificTime(gameFinishTime);
    }
}
