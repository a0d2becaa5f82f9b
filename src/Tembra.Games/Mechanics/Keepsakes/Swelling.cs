namespace Tembra.Games.Mechanics;

public static class Swelling
{
    private const double StepTime = 0.7;

    /// <summary>Starts a thing small, and makes it larger with every answer until it has its full size.</summary>
    public static void Grows(this Stage stage, SceneObject thing, AudioClip sound, float from = 0.35f)
    {
        thing.Scale = new Vector2(from);
        foreach (var round in stage.Rounds)
        {
            var size = stage.GrownTo(round, from);
            round.Solved.Story.Sound(sound).Signal(() => thing.ScaleTo(size, StepTime).Ease(Ease.OutBack), "grow");
        }
    }

    /// <summary>How large such a thing is once that round has been solved.</summary>
    public static float GrownTo(this Stage stage, StagedRound round, float from) =>
        float.Lerp(from, 1, (float)round.Number / stage.Rounds.Count);
}
