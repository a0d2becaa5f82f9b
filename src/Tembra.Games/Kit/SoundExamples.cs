namespace Tembra.Games.Kit;

public static class SoundExamples
{
    /// <summary>The thing by which a lesson on letter sounds explains a round's letter.</summary>
    public static Thing ExampleOf(this Stage stage, StagedRound round) =>
        SoundWords.First(stage.Scene.OwnDealer())[char.ToLowerInvariant($"{round.Lesson.Right[0].Value}"[0])][0];

    /// <summary>For a scene that looks into a lesson's word lists itself.</summary>
    public static Dealer OwnDealer(this GameRecipe scene) => new(scene.Language, rounds: 1, scene.Number);
}
