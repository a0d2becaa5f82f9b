/*
 * Stages a search for solids on presents, in which each one found hops over to a bear. Build fills
 * the controller's GreenSprites before the loop, which makes a small hidden present from them for
 * each round. When a round is solved, that present takes the place of the chosen option and
 * shrinks on its way to its own spot.
 */
namespace Tembra.Games.Guided.Game577;

/// <summary>
/// At the tree house, the child finds solids on presents, and brings them to the bear who has a party.
/// </summary>
public sealed class Game577Scene() : GuidedScene(577, Setting.TreeHouse, new SolidShapes(level: 3))
{
    private const float Large = 2.4f;
    private const float Small = 1.3f;
    private const double BringingTime = 0.7;

    public override Sprite Icon => Pictures.Gift;

    protected override Line Story =>
        new("The bear is having a party. Let's find the presents!", "El oso hace una fiesta. ¡Busquemos los regalos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_577_ChallengeController());
        game.GreenSprites = stage.WholeOptions(
            game.PlayRules.HintedOption!.Value,
            FrameProps.Present,
            new() { Size = new(Large), Layout = Layout.Ground(-3.8f) }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);

        var bear = stage.Standing(Pictures.TeddyBear, new Vector2(-3.3f, -1.2f), size: 2);
        foreach (var round in stage.Rounds)
        {
            // The step of 1.45 is wider than a small present, so they stand side by side.
            var place = new Vector2(1.1f + round.FromMiddle(1.45f), -1.4f);
            var present = stage.Standing(game.GreenSprites[round.Index], place, Small, order: 2).Hidden();
            // The present has to be moved and enlarged before it is shown. Scaled by 2.4 / 1.3,
            // about 1.85, it looks as large as the option it replaces, and it returns to scale 1
            // as it moves.
            round
                .Solved.After.Signal(
                    () => (present.Position, present.Scale) = (round.Right.Object.Position, new(Large / Small)),
                    "take the present"
                )
                .Hide(round.Right.Object)
                .Show(present)
                .Sound(Sounds.SlideUp)
                .Scale(present, 1, BringingTime)
                .Move(present, place, BringingTime, hop: 1)
                .Wait(BringingTime);
        }
        stage.Every(round => round.Correct.Before).Play(bear, Motions.Hop);
    }
}
