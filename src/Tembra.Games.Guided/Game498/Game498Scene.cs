/*
 * Shows one thing in a yellow balloon and offers crates below it. The controller gets the
 * keyboard's own border object, so the border it updates is the one that the keyboard uses. At the
 * end the answers and the balloons come back in two rows, one above the other.
 */
using static Tembra.Games.Guided.Game498.GP_Game_498ChallangeController;

namespace Tembra.Games.Guided.Game498;

/// <summary>
/// At the market, a balloon shows one thing, and the child taps the crate with another of its kind. No fruit lies about.
/// </summary>
public sealed class Game498Scene()
    : GuidedScene(498, Setting.Market.Without("stalls"), new AllOfAKind(level: 1, oneAtATime: true))
{
    protected override Line Story => new("Look at the boxes at the market!", "¡Mira las cajas del mercado!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Balloon(Hue.Yellow),
                Area = Bounds.Around(new Vector2(0, 1.9f), new Vector2(4.2f)),
                Motion = Motions.Bob,
            }
        );
        stage.Controller(new GP_Game_498ChallangeController { spriteBorder = stage.Keyboard.spriteBorder });
        // In the bouncing challenge the right crate is put at the bouncing index, so the bounce
        // points to the answer; elsewhere null fixes no place.
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.6f),
                Layout = Layout.Table(y: -2.9f),
                RightAt = round => round == BouncingChallenge ? BouncingOption : null,
            }
        );
        stage.Reunites(round => round.Answer, level: -2.9f, size: 1.8f);
        stage.Reunites(round => Holders.Balloon(Hue.Yellow).With(round.Lesson.Shown[0]), level: 0, size: 2.7f);
    }
}
