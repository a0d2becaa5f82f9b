/*
 * Joins a picture book and a card game about plants. Build makes the page intro first, because the
 * controller needs its arrow, and Read then takes the controller and the pages. In the game,
 * answers go to a wagon with two pots, and the local Grow sets the sprouts' scale to the share of
 * rounds answered. HangUpAnswers prepares a washing line with the answers for the ending, hidden
 * until then.
 */
using Tembra.Games.Guided.Sets.PageIntros;

namespace Tembra.Games.Guided.Game295;

/// <summary>
/// In the field, Qaro reads a book about a seed, and the child's answers about plants make two more of them grow.
/// </summary>
public sealed class Game295Scene() : GuidedScene(295, Setting.Field, new Plants(level: 2))
{
    private const float FullSize = 1.5f;
    private const float LineLevel = 2.9f;
    private const double GrowingTime = 0.6;

    public override Sprite Icon => Pictures.Sunflower;

    protected override Character Host => Character.Qaro;

    protected override Line Story =>
        new("Qaro has a book about a little seed.", "Qaro tiene un libro sobre una semillita.");

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        // The same class serves as the book's arrow and as the input of an option. Arrow = true
        // marks this one as the arrow, and the options below get new ones without it.
        var intro = new PageIntro(
            stage,
            Pictures.Sprout,
            Hue.Green,
            new GP_Game_295_InteractionManager { Arrow = true }
        );
        var game = stage.Controller(
            new GP_Game_295_ChallengeController
            {
                birdOption = delivery.Load,
                Arrow = intro.Arrow,
                qaroWindow = stage.Cast.Host.Owner.Require<Collider>(),
            }
        );
        // The layout's own furniture is left out because the scene shows a line itself, before the
        // first question. Both use LineLevel, so the cards hang at the height of that line.
        stage.Options(
            new()
            {
                OnHue = FrameProps.Photo,
                Size = new(2.6f),
                Layout = Layout.WashingLine(LineLevel) with { Furniture = null },
                Motion = Motions.Sway,
                Children = OptionStyle.Cards,
                Input = () => new GP_Game_295_InteractionManager(),
            }
        );
        // There is nothing to hang up while the book is read.
        stage.Rounds[0].Question.Before.Show(stage.Line(LineLevel).Hidden());
        stage.KeepsWhatFollows();
        var wagon = stage.Standing(Pictures.Wagon, new Vector2(0, -3.7f), size: 3.2f);
        // Each x gives a pot and a sprout, but only the sprout is returned, as Grow scales nothing
        // else. The sprout is one order behind its pot, so the rim hides its foot, and it stands
        // on its feet so that it grows upwards from there.
        var sprouts = Array.ConvertAll(
            [-0.8f, 0.2f],
            x =>
            {
                stage.Prop(PottingArt.FilledPot, new Vector2(x, -1.95f), size: 1.2f, wagon, order: -1);
                return stage.Prop(
                    Pictures.Sprout.Sprite.OnItsFeet(),
                    new Vector2(x, -1.65f),
                    FullSize,
                    wagon,
                    order: -2
                );
            }
        );
        intro.Read(
            game,
            wagon,
            (Pictures.Seed, new("A little seed sleeps in the soil.", "Una semillita duerme en la tierra.")),
            (
                Pictures.Sprout,
                new(
                    "Rain and sun wake it up. Out comes a sprout!",
                    "La lluvia y el sol la despiertan. ¡Sale una plantita!"
                )
            ),
            (
                Pictures.Sunflower,
                new(
                    "It grows leaves and a flower, with new seeds inside.",
                    "Le crecen hojas y una flor, con semillas nuevas."
                )
            )
        );
        // The answers go to the middle of the wagon, and the flowers burst 0.2 above that point.
        delivery.Into(new Vector2(0, -2.2f));
        HangUpAnswers(stage);
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Thud)
            .Play(wagon, Motions.Wobble)
            .Effect(Fx.FlowerBurst, new Vector2(0, -2));
        foreach (var round in stage.Rounds)
        {
            // Sets at once the size that the earlier answers have earned, whichever round is being
            // prepared. For the first round that is 0, so the sprouts, built at full size, start
            // out unseen.
            round.Prepare(() => Grow(round.Index, seconds: 0));
            // Number is one more than Index, so this grows to the size at which the next round is
            // prepared, and there is no jump between rounds.
            round.Solved.After.Signal(() => Grow(round.Number, GrowingTime), "grow").Wait(GrowingTime);
        }

        // The cast keeps the fraction. With three rounds the scales are 0, 0.33, 0.67 and 1, where
        // whole numbers would give 0 up to the last answer.
        void Grow(int answers, double seconds) =>
            Array.ForEach(sprouts, sprout => sprout.ScaleTo((float)answers / RoundCount, seconds));
    }

    /// <summary>For the farewell, all that plants need is on the line once more.</summary>
    private static void HangUpAnswers(Stage stage)
    {
        stage.Ending.Before.Show(stage.Line(LineLevel).Hidden());
        foreach (var round in stage.Rounds)
        {
            // Just below the line, at 2.9 - 0.15 = 2.75. The card's pivot is near its top edge, so
            // it hangs down from this point, and the peg is put on the same point as its child to
            // come in with it.
            var top = new Vector2(stage.InRow(round, 2.05f), LineLevel - 0.15f);
            var card = stage.Prop(round.Answer.WithPivot(0.5f, 0.98f), top, size: 1.85f).Hidden();
            stage.Prop(WashingDayArt.Peg, top, parent: card, order: 1);
            stage.Ending.Before.Enters(card);
        }
    }
}
