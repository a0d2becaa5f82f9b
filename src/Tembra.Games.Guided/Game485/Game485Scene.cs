/*
 * Sets up a two-card question under a speech bubble and leaves the card sizes and the hint to its
 * controller, with which it shares CardScale and RockedOption.
 */
namespace Tembra.Games.Guided.Game485;

/// <summary>In the city, the child finds whose job something is.</summary>
public sealed class Game485Scene() : GuidedScene(485, Setting.City, new CommunityHelpers(level: 1))
{
    public override Sprite Icon => Pictures.Firefighter;

    protected override Line Story =>
        new("So many people work in our city!", "¡Cuánta gente trabaja en nuestra ciudad!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_485ChallengeController());
        stage.Keyboard = new GP_Game_485KeyboardAccessibility();
        stage.Subjects(new() { On = Holders.SpeechBubble, Area = Bounds.Around(new(-2, 2.1f), new(5, 3.5f)) });
        // The controller scales the cards up by CardScale, so the size is divided by it first: 3.1
        // / 1.4 is about 2.2. In round 2 the right card must sit at RockedOption, or the hint
        // would rock a wrong one.
        stage.Options(
            new()
            {
                Count = 2,
                Size = new Vector2(3.1f) / GP_Game_485ChallengeController.CardScale,
                Layout = Layout.Ground(y: -3.5f),
                Children = OptionStyle.Cards,
                RightAt = round => round == 2 ? GP_Game_485ChallengeController.RockedOption : null,
            }
        );

        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(game.WiggleOption);
        stage.Reunites(stage.Found(), level: -3.5f, step: 2.1f, size: 1.9f);
    }
}
