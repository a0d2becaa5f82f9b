namespace Tembra.Games.Guided.Keepsakes;

internal static class Prizes
{
    private const double ShowTime = 0.6;

    /// <summary>Each round adds one thing to the stage for good, also a round that was given up.</summary>
    public static SceneObject[] Earns(this Stage stage, Func<StagedRound, SceneObject> make, AudioClip sound)
    {
        var prizes = stage.Each(round => make(round).Hidden());
        foreach (var (round, prize) in stage.Rounds.Zip(prizes))
        {
            round.Correct.After.Show(prize).Play(prize, Motions.PopIn).Sound(sound).Wait(ShowTime);
            round.Prepare(() => Array.ForEach(prizes[..round.Index], earned => earned.Active = true));
        }
        return prizes;
    }
}
