/*
 * Builds the riddle scene around a controller that treats an option as a frame with a picture
 * inside. Build makes the controller and the four options first, then splits the look of each
 * answer between frame and picture, and last adds the hints, the row of solved answers and the
 * growing chest.
 */
namespace Tembra.Games.Challenge.Game521;

/// <summary>
/// Deep in the cave, four gems hold the answers to riddles, and each one solved makes the treasure grow.
/// </summary>
public sealed class Game521Scene() : ChallengeScene(521, Setting.Cave, new Riddles(level: 1))
{
    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new("This treasure grows with every riddle we solve!", "¡Este tesoro crece con cada adivinanza!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new ChallengeController_Game521_Override { sparkle = Fx.Sparkle.Create() });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Gem,
                Layout = Layout.Arc(0.6f, rise: 1.5f),
                Motion = Motions.Bob,
                Children = [OptionPart.Picture],
            }
        );
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
        {
            option.Data.optionSprite = option.Look!.Bare;
            // The frame is changed only when its round is prepared. Set directly in this loop, an
            // object used by several rounds would keep the holder of the last one.
            round.Prepare(() => option.Object.Picture().Sprite = option.Look.Holder);
        }
        stage.PointOutOptions(game.WiggleOption);
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, 1.5f), step: 1.9f);
        stage.Grows(
            stage.Standing(Pictures.TreasureChest, new Vector2(0, -3.6f), size: 3.4f),
            Sounds.Coin,
            from: 0.45f
        );
    }
}
