/*
 * Builds the beach around one bag: its props, an EE_001_OverideScript controller, and four options
 * in bubbles. Each round is wired in two steps: in Correct.Before the hidden picture in the bag
 * takes the look of the chosen option, and Correct.End lets the controller fly that option there.
 * The controller must exist before the rounds are wired, since their callbacks use it.
 */
namespace Tembra.Games.Assessment.Game001;

/// <summary>On the beach, the child finds the thing that does not belong, and it is tidied away into a bag.</summary>
public sealed class Game001Scene() : CheckUpScene(1, Setting.Beach, new OddOneOut(level: 1))
{
    private const float TidiedSize = 0.95f;

    private static readonly Vector2 BagPlace = new(0, -2.55f);

    protected override Line Story => new("Let's tidy up the beach!", "¡Vamos a limpiar la playa!");

    public override Sprite Icon => Bags.BeachBag;

    protected override void Build(Stage stage)
    {
        // The draw orders put the tidied pictures (-4) between the bag (-5) and its front (-3), so
        // they look as if they lie inside.
        var bag = stage.Prop(Bags.BeachBag, BagPlace, order: -5);
        stage.Prop(Bags.BeachBagFront, BagPlace, parent: bag, order: -3);
        var game = stage.Controller(
            new EE_001_OverideScript
            {
                targetObject = new SceneObject("Opening", bag) { LocalPosition = new Vector2(0, 0.9f) },
                wooshSound = Sounds.Whoosh,
                trash = Sounds.Thud,
                tidied = stage.Each(round =>
                    stage
                        .Prop(
                            round.Lesson.Right[0].Picture,
                            BagPlace + new Vector2(stage.InRow(round, step: 0.49f), 1.2f),
                            TidiedSize,
                            bag,
                            order: -4
                        )
                        .Hidden()
                ),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Size = new(2.7f),
                Layout = Layout.At(new(-4.1f, 0.75f), new(-1.45f, 2.1f), new(1.45f, 2.1f), new(4.1f, 0.75f)),
                Motion = Motions.Bob,
            }
        );
        foreach (var option in stage.OptionObjects())
            option.Add(new TransformAnimation { speed = 7 });
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        // The controller's own RevealOptions does nothing, so this is what makes the options
        // appear.
        stage.RevealOptions = game.FadeParticularOpp;
        foreach (var round in stage.Rounds)
        {
            // The prop was made with the picture of the first right choice. The closure reads
            // ansId only when the signal runs, after the child has chosen.
            round.Correct.Before.Signal(
                () =>
                    game.tidied[round.Index].Picture().Sprite = round
                        .Options[game.ansId]
                        .Choice.Picture.Fitted(TidiedSize, TidiedSize),
                "see what is tidied away"
            );
            round.Correct.End = game.SendObjTotheBag;
        }
    }
}
