namespace Tembra.Games.Mechanics;

/// <summary>An option that logs, as it is let go over something, which of its targets it touches.</summary>
public class TouchLoggingOption<TGame> : GameOption<TGame>
    where TGame : ChallengeController
{
    protected virtual bool LogsWrongTargets => true;

    protected override SceneObject? FindDropZone()
    {
        if (base.FindDropZone() is not { } zone)
            return null;

        Log.Info($"IsTouching Condition = {TouchesTarget(isCorrect: true)}");
        if (LogsWrongTargets)
            Log.Info($"IsTouching Condition otherisTouching = {TouchesTarget(isCorrect: false)}");
        return zone;
    }

    private bool TouchesTarget(bool isCorrect) =>
        Option!.targetObjData.Any(target => target.isCorrectTarget == isCorrect && Touches(target.targetObject));
}
