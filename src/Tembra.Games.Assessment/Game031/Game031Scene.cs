/*
 * Builds a drag game in which an option is dropped into a cauldron below two bubbled pictures.
 * Build places the cauldron and its hidden glow first, then the two options that accept it as
 * their target, then the controller, which is handed one OptionClip per round and the two
 * renderers made by Bubble. After that it adds timeline steps that call back into the controller,
 * so these must follow its creation.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Assessment.Game031;

/// <summary>
/// In the magical forest, two things that start alike bubble up from a cauldron, and the child adds a third.
/// </summary>
public sealed class Game031Scene() : CheckUpScene(31, Setting.MagicalForest, new SameFirstSound(level: 1))
{
    /// <summary>
    /// Shared anchor of the cauldron, its glow, the risen bubble and the sparkle, so moving it
    /// shifts them together.
    /// </summary>
    private static readonly Vector2 Brew = new(0, -1.35f);

    /// <summary>Its pivot is the middle of the brew.</summary>
    private static readonly Sprite Cauldron = Drawn.Sprite("cauldron", s => s.Cauldron(0, 184, 1, Paints.Rose));
    private static readonly Sprite Glow = Drawn.Sprite(
        "cauldron glow",
        s => s.Flat(Oval(0, 66, 148, 126), Paints.Lemon.Alpha(0.8f))
    );

    /// <summary>Gray animals would melt into the bare stone.</summary>
    private static readonly Holder Stone = new(
        Composed.Painted(
            "painted stone",
            200,
            160,
            canvas =>
            {
                // The stone goes down first and the pale oval over it, so that the picture lies on
                // the oval.
                canvas.DrawFitted(Holders.Stone, Composed.Around(0, 0, 200, 160));
                new Sketch(canvas).Flat(Oval(0, 4, 64, 58), Paints.Linen);
            }
        ),
        Composed.Around(0, 4, 92, 92)
    );

    public override Sprite Icon => Pictures.Wand;

    protected override Line Story =>
        new("My magic pot puts things into bubbles!", "¡Mi olla mágica mete las cosas en burbujas!");

    /// <summary>No nose goes into the pot.</summary>
    protected override bool Suits(Round round, int challenge) =>
        new[] { round.Right[0], round.Wrong[0] }.All(choice => choice.Value is not Thing { Topic: Topic.Body });

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The options stay hidden at the start because the controller fades them in itself, once
        // its middle pictures have been swapped.
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.HowToPlay = new Line("Drag it into the pot.", "Arrastra tu respuesta a la olla.");
        var cauldron = stage.Prop(Cauldron, Brew, size: 3.5f, order: -5);

        // What is put into it is held over its mouth, or brought straight across to its belly.
        cauldron.Add(BoxCollider.Over(new Bounds(new(-1.75f, -2.65f), new(1.75f, 2.2f)))).TakesPointer = false;
        // The option's OnUpdate looks this glow up by the name Mark and switches it on while an
        // option is held over the cauldron. Order -6 keeps it behind the cauldron at -5.
        stage.Prop(Glow, Brew, parent: cauldron, order: -6).Named(nameof(OptionPart.Mark)).Hidden();
        stage.Options(
            new()
            {
                Count = 2,
                On = Stone,
                Size = new(2.3f, 2),
                Layout = Layout.At(new(-3.6f, -3.5f), new(3.6f, -3.5f)) with { Anchor = 0.02f },
                Input = () => new Refresh_EE_Game_031_InteractionManager(),
                DropOn = [cauldron],
            }
        );
        // Follows stage.Options because it reads the options' records and objects. The sprite
        // object of the first target becomes a bubble with the option's picture, 1.3 above the
        // brew at (0, -0.05).
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
        {
            var risen = option.Record.targetObjData[0].spriteObject!.Animated(Motions.Bob);
            (risen.Picture().Sprite, risen.Position) = (
                Holders.Bubble.With(option.Choice.Picture).Fitted(2, 2),
                Brew + new Vector2(0, 1.3f)
            );
            option.Object.Require<TransformAnimation>().speed = 3;
        }
        var sparkle = Fx.Twinkle.CreateHidden().Owner;
        sparkle.Position = Brew + Vector2.UnitY;
        // Clips and pictures are in round order, since the controller picks them by ChallengeId -
        // 1, and the names within a round are in option order, since the option picks its own by
        // sequanceId. The cast demands that choice values are of type Thing.
        var game = stage.Controller(
            new Refresh_EE_Game_031_ChallegeController
            {
                interactionObjClip = stage.Each(round => new OptionClip(
                    [.. round.Options.Select(option => stage.Clip(Named((Thing)option.Choice.Value)))],
                    [.. round.Lesson.Shown.Select(picture => picture.Fitted(1.7f, 1.7f))]
                )),
                middleRenderer = [Bubble(stage, -1.7f), Bubble(stage, 1.7f)],
                magicalSparkle = sparkle,
                magicalSound = Sounds.Magic,
                targetObj = new SceneObject("Brew", cauldron),
            }
        );
        // The renderer sits on a child object, so its parent, the bubble, is what has to fade.
        foreach (var picture in game.middleRenderer)
            stage.Ending.Before.Fade(picture.Owner.Parent!, 0);
        stage.Reunites(round => Holders.Bubble.With(round.Right.Choice.Picture), level: 0.7f, size: 1.85f);
        // Waits for the same SwapTime as the controller does before it changes the middle
        // pictures, so the options come in with them.
        stage
            .Every(round => round.Question.Before)
            .Wait(Refresh_EE_Game_031_ChallegeController.SwapTime)
            .Signal(game.FadeInAllOptions);
    }

    private static SpriteRenderer Bubble(Stage stage, float x)
    {
        // The picture is a child of the bobbing bubble and moves with it. Its order of -9 puts it
        // just in front of the bubble at -10.
        var bubble = stage.Prop(Holders.Bubble, new Vector2(x, 2.2f), size: 2.8f, order: -10).Animated(Motions.Bob);
        return new SceneObject("Middle picture", bubble).Add(new SpriteRenderer { Order = -9 });
    }
}
