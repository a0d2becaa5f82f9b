namespace Tembra.Games.Kit.Showing;

public static class SoundExamples
{
    private static readonly Vector2 OverHost = new(-5.3f, 1.15f);

    /// <summary>While a letter's sound is explained, the host speaks of its example with a picture.</summary>
    public static void ShowsExamples(this Stage stage)
    {
        foreach (var round in stage.Rounds)
            stage.ShowsExample(round, round.Correct, round.Skip);
    }

    /// <param name="explaining">The sections that explain the sound.</param>
    public static void ShowsExample(this Stage stage, StagedRound round, params Section[] explaining)
    {
        var picture = Holders.SpeechBubble.With(stage.ExampleOf(round));
        var spoken = stage.Prop(picture, OverHost, size: 2.4f, round.Group, order: 20).Hidden();
        Steps.Together(explaining.Select(section => section.Before)).Show(spoken).Play(spoken, Motions.PopIn);
    }

    /// <summary>The thing by which a lesson on letter sounds explains a round's letter.</summary>
    public static Thing ExampleOf(this Stage stage, StagedRound round) =>
        SoundWords.First(stage.Scene.OwnDealer())[char.ToLowerInvariant($"{round.Lesson.Right[0].Value}"[0])][0];

    /// <summary>For a scene that looks into a lesson's word lists itself.</summary>
    public static Dealer OwnDealer(this GameRecipe scene) => new(scene.Language, rounds: 1, scene.Number);
}
