namespace Tembra.Games.Guided.Keepsakes;

internal static class Earnings
{
    /// <summary>Ends each right answer by adding something to the stage for good. A skipped round adds it without a show.</summary>
    public static void Earns(this Stage stage, Func<StagedRound, SceneObject> keepsake, AudioClip sound)
    {
        foreach (var round in stage.Rounds)
        {
            var thing = keepsake(round).Hidden();
            round.Correct.After.Show(thing).Play(thing, Motions.PopIn).Effect(Fx.Sparkle, thing).Sound(sound).Wait(0.8);
            stage.Rounds.ElementAtOrDefault(round.Number)?.Prepare(() => thing.Active = true);
        }
    }
}
