using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Dreams;

/// <summary>Puffs that lead from a cloud to the animal that dreams of what it shows.</summary>
public static class DreamPuffs
{
    /// <summary>Its picture fills it, as a dream fills the head.</summary>
    public static readonly Holder Cloud = new(Holders.Cloud, Composed.Around(0, 3, 172, 116));

    private static readonly Sprite Puff = Drawn.Sprite("dream puff", s => s.Bold(Disc(0, 0, 20), Ink.White, 3));

    /// <summary>Adds a large and a small one, which fade with the cloud.</summary>
    /// <param name="place">Of the cloud among the options.</param>
    public static void AddPuffs(this Stage stage, int place, Vector2 large, Vector2 small)
    {
        var cloud = stage.Rounds[0].Options[place].Object;
        SceneObject[] puffs =
        [
            stage.Prop(Puff, cloud.Position + large, size: 0.55f, cloud),
            stage.Prop(Puff, cloud.Position + small, size: 0.35f, cloud),
        ];
        foreach (var option in stage.Each(round => round.Options[place].Data))
            option.overrideFadingSprites = [.. option.overrideFadingSprites, .. puffs];
    }

    /// <summary>For the farewell, all the dreams float in a row, each near its dreamer.</summary>
    /// <param name="sleepers">How far to the side the dreamer of each place is, or one for all places.</param>
    public static void DreamsOn(this Stage stage, float step, params float[] sleepers)
    {
        var dreams = stage.Rounds.OrderBy(Dreamer).ToList();
        stage.Exhibits(dreams.Select(round => round.Answer), new Vector2(0, 0.9f), step);
        var puffs = new SceneObject("Puffs").Hidden();
        foreach (var (place, round) in dreams.Index())
        {
            var (dream, sleeper) = (step * (place - (dreams.Count - 1) / 2f), Dreamer(round));
            stage.Prop(Puff, new Vector2(float.Lerp(dream, sleeper, 0.3f), -0.25f), size: 0.55f, puffs);
            stage.Prop(Puff, new Vector2(float.Lerp(dream, sleeper, 0.65f), -0.85f), size: 0.35f, puffs);
        }
        stage.Ending.Before.Show(puffs);

        float Dreamer(StagedRound round) => sleepers[round.Options.IndexOf(round.Right) % sleepers.Length];
    }
}
