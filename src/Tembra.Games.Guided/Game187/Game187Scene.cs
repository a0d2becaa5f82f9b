/*
 * Lays out crates with pictures and has a helicopter carry off the right one after each correct
 * answer. The Courier is made before the controller, which takes its Load as birdOption, and the
 * controller's DeactivateCorrectOption is then handed back to the courier for the pickup.
 */
using Tembra.Games.Guided.Sets.Airlifts;

namespace Tembra.Games.Guided.Game187;

/// <summary>In the hills, the child finds the word that ends with a sound, and a helicopter lifts it away.</summary>
public sealed class Game187Scene() : GuidedScene(187, Setting.Hills, new LastSounds(level: 2))
{
    public override Sprite Icon => Pictures.Helicopter;
    protected override Line Story =>
        new("The helicopter has come to pick up our things!", "¡El helicóptero vino a recoger nuestras cosas!");

    protected override void Build(Stage stage)
    {
        var helicopter = new Courier(stage, Aircraft.Lifter, perch: new Vector2(0, 1.3f), size: Aircraft.Lifter.Size.Y);
        var game = stage.Controller(new GP_Game_187_ChallengeController { birdOption = helicopter.Load });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Layout = Layout.Ground(),
                Children = OptionStyle.Cards,
            }
        );
        stage.Every(round => round.Correct.After).Sound(Sounds.Motor);
        // Each right option carries its round's answer picture in its data, set here before the
        // courier is wired up.
        foreach (var round in stage.Rounds)
            round.Right.Data.optionSprite = round.Answer;
        helicopter.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.LiftsAllCrates(helicopter);
    }
}
