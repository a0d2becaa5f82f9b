namespace Tembra.Games.Challenge.Game111;

// The course of a challenge that is a sequence of tasks. Every task is recorded by itself, the prompt repeats without
// a time-out, and a challenge that is given up does its remaining tasks one by one.
public sealed partial class Game_111_ChallengeController
{
    /// <summary>By the <see cref="InteractionManager.sequanceId"/> of the task's object.</summary>
    public required IReadOnlyList<SpaceShipGameOppData> optionInfoHolderForEachChallenge;

    /// <summary>By challenge.</summary>
    public required int[] noOfSubOppInEachChallenge;

    /// <summary>By challenge and by the task that is due: the prompt for that task and those after it.</summary>
    public required double[][] promptForRemainingTasks;

    /// <summary>The task that is due, from 1.</summary>
    public int subOppIDForCurrentChallenge = 1;

    /// <summary>Nothing is left to do, although the last task's section may still be playing.</summary>
    public override bool HasAllCorrectAnswers =>
        subOppIDForCurrentChallenge > noOfSubOppInEachChallenge[ChallengeId - 1];

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { TimesOut = false };

    protected override double PromptTime => promptForRemainingTasks[ChallengeId - 1][subOppIDForCurrentChallenge - 1];

    public override void StartChallenge() => JumpToSpecificTime(Times.challangeStartTime);

    public void IncorrectAnswerFinished(bool playPrompt)
    {
        PauseTimeline();
        WaitForAnswer();
        if (!playPrompt)
            return;
        PlayMessagePrompt();
    }

    public override void CorrectAnswerFinished()
    {
        PauseTimeline();
        SetVariablesForSkipTime();
        CountSuccess();
        CallChallengeUpdateDelgate(record: true);
    }

    public void optionInteractionData(int sequenceId, bool isCorrect) =>
        QuestionAnswerResult(
            ChallengeId,
            isCorrect ? ChallengeRecorder.Right : ChallengeRecorder.Wrong,
            $"{sequenceId + 1}"
        );

    public bool CheckIfThreeWrongAttempts()
    {
        if (!GivesUp)
            return false;
        SkipAfter3WrongAns();
        return true;
    }

    /// <summary>Only the host repeats the prompt.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        AvatarController.OnPlayPrompt -= PlayHostPrompt;
    }

    private bool IsDue(SpaceShipGameOppData task) =>
        task.correctOppID == ChallengeId && task.correctSeqID == subOppIDForCurrentChallenge;

    /// <summary>Records a task as wrong, and says whether the challenge goes on.</summary>
    private bool Miss(int sequenceId, bool withSound = true)
    {
        optionInteractionData(sequenceId, isCorrect: false);
        if (withSound)
            audioManagerInstance.PlaySfxAudios(false);
        CountWrongAnswer();
        return !CheckIfThreeWrongAttempts();
    }

    /// <summary>Does the tasks that are left, one after another.</summary>
    protected override async Task ShowAnswer()
    {
        while (optionInfoHolderForEachChallenge.FirstOrDefault(IsDue) is { } task)
        {
            task.onAutoCompleteEvent!(task.TrayObjs);
            await Wait.Until(() => !IsDue(task));
        }
    }

    /// <summary>Plays the section for the task that is due, or stands still if there is none.</summary>
    private void React(double[] sections)
    {
        if (sections.ElementAtOrDefault(subOppIDForCurrentChallenge - 1) is not 0 and var time)
            JumpToSpecificTime(time);
        else
            PauseTimeline();
    }
}
