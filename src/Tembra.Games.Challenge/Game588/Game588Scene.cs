/*
 * Runs a listening game in which the timeline, through the controller, decides when options
 * brighten and dim. Options fade in before each question, and before the correct step the right
 * one sparkles while the others dim.
 */
using Tembra.Games.Sets.Listeners;

namespace Tembra.Games.Challenge.Game588;

/// <summary>
/// On the savanna, the child listens for last sounds, and each right answer brings another animal to listen too.
/// </summary>
public sealed class Game588Scene() : ChallengeScene(588, Setting.Savanna, new LastSounds(level: 3))
{
    protected override Line Story =>
        new("The animals here have very good ears!", "¡Los animales de aquí tienen muy buen oído!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_Game_588_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Easel,
                Size = new(2.5f, 3.1f),
                Layout = Layout.Ground(-3.9f),
            }
        );
        // The stage's own fades are turned off because the signals below do that work, and both
        // together would compete over the same options.
        stage.Effects.shouldOptionsFadeInOnStart = stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Every(round => round.Question.Before).Signal(game.FadeInOptions);
        // PlaySparkles needs the option that OnCorrect stored, and does nothing if there is none
        // yet.
        stage.Every(round => round.Correct.Before).Signal(game.PlaySparkles).Signal(game.FadeOutOptions);
        stage.GathersListeners();
        stage.Reunites(round => round.Answer, level: -3.9f, step: 2, size: 2.1f);
    }
}
