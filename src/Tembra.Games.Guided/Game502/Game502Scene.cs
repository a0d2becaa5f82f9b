/*
 * Shows four solids on a shelf, describes them one after another, and then runs rounds with two
 * options and their names. Build makes the exhibits first, because the controller takes the cube's
 * picture, the cone's dot and the sphere's animator from them. The intro's signals then play these
 * effects through the controller. The two name tags are made once and shared by all rounds, with
 * the controller changing their sprites by challenge.
 */
using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Guided.Game502;

/// <summary>In the cave, the child meets four solids, and then finds them by their names.</summary>
public sealed class Game502Scene() : GuidedScene(502, Setting.Cave, new SolidShapes(level: 1))
{
    private const float ExhibitSize = 2.3f;
    private const float ShelfLevel = 0.95f;

    protected override Line Story => new("This cave is full of treasures!", "¡Esta cueva está llena de tesoros!");

    /// <summary>One for each of the solids.</summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        // The solids, the dot and the shelf all hang on this object, so the intro can fade them
        // out in one step.
        var exhibits = new SceneObject("Exhibits", stage.Play);
        var cube = Exhibit(Shapes.Cube, Hue.Blue, -3.6f);
        var cone = Exhibit(Shapes.Cone, Hue.Red, -1.2f);
        var sphere = Exhibit(Shapes.Sphere, Hue.Green, 1.2f);
        var cylinder = Exhibit(Shapes.Cylinder, Hue.Orange, 3.6f);
        var dot = stage.Prop(Groups.Dot(Hue.Yellow), cone.Position + new Vector2(0, 1), size: 0.5f, exhibits, order: 1);
        stage.Shelf(860, new Vector2(0, ShelfLevel), parent: exhibits, order: -1);
        // Transparent from the start, as HandleConeYellowDot fades it in and, 3 seconds later, out
        // again.
        dot.Picture().Alpha = 0;

        // RightAt puts the answer of round 1 at index 1, the same place that DemoOption names in
        // the controller's rules. For other rounds it gives null.
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(3.4f),
                Layout = Layout.Ground(y: -2.4f),
                RightAt = round => round == 1 ? 1 : null,
            }
        );
        // The tags belong to stage.Play and not to a round's group, since they serve every round.
        // Their order matters: place 0 becomes the left word and place 1 the right one.
        var tags = stage
            .Rounds[0]
            .Options.Select(
                (option, place) =>
                    stage.Tag(option, new GP_Game_502_Word_Interaction { name_SeqId = place }, stage.Play).Hidden()
            )
            .ToList();
        // wordsImages needs one entry per round, in order, as the controller reads it at
        // ChallengeId - 1. In cubeHighlightImages the plain sprite must come first: the highlight
        // shows entry 1 and goes back to entry 0 after 4 seconds. The animator starts disabled, so
        // the sphere rests until SphereBounce.
        var game = stage.Controller(
            new GP_Game_502_ChallengeController
            {
                leftWordSR = tags[0].Picture(),
                rightWordSR = tags[1].Picture(),
                wordsImages = stage.Each(round => new WordImages(
                    stage.NameOf(round.Options[0]),
                    stage.NameOf(round.Options[1])
                )),
                coneYellowDot = dot,
                cubeHighlight = cube.Picture(),
                cubeHighlightImages = [cube.Picture().Sprite!, Aglow(cube.Picture().Sprite!)],
                bounceAnimator = sphere.Add(
                    new Animator { States = new AnimationSet(Motions.Bounce), Enabled = false }
                ),
            }
        );
        // This reach holds for the first challenges. From challenge 3 on, UpdateBorder sets it to
        // 1.4 and widens the frame.
        stage.Keyboard.spriteBorder = new GP_Game_502_SpriteBorderOverride { minusYoffset = NameTags.Reach };

        // The names and the solids in the next row share a step of 2.5, so each name lies under
        // its own solid.
        stage.Reunites(stage.Each(round => stage.NameOf(round.Right)), level: -3.8f, size: 2.2f, step: 2.5f);
        stage.Reunites(stage.Each(round => round.Right.Choice.Picture), level: -2.98f, size: 2, step: 2.5f);
        stage.RevealOptions = game.FadeInOptions;
        // Each signal comes just before the line it illustrates, so the effect runs while the
        // solid is described. The cylinder has no effect in the controller and is picked out by
        // the stage instead.
        stage
            .Intro.After.Signal(game.HandleCubeHighlight)
            .Say(ShapeFacts.Describe(Shapes.Cube), Speaker.Friend)
            .Signal(game.HandleConeYellowDot)
            .Say(ShapeFacts.Describe(Shapes.Cone), Speaker.Friend)
            .Signal(game.SphereBounce)
            .Say(ShapeFacts.Describe(Shapes.Sphere), Speaker.Friend)
            .Say(ShapeFacts.Describe(Shapes.Cylinder), Speaker.Friend)
            .PicksOut([cylinder], ShapeFacts.Describe(Shapes.Cylinder))
            .Fade(exhibits, 0)
            .Wait(0.4);
        stage.Intro.End = game.IntroFinished;
        // The tags stay hidden through the intro and appear with the first round.
        stage.Rounds[0].Prepare(() => tags.ForEach(tag => tag.Active = true));

        // In a halo, since another color would make it another cube.
        static Sprite Aglow(Sprite shape)
        {
            // The silhouette is drawn 1.14 times as large behind the shape, which keeps its own
            // size. For a shape 200 wide the picture is 228 wide, with 14 of yellow on either
            // side.
            var (size, halo) = (shape.PixelSize, shape.Silhouette(Palette.Yellow));
            return Composed.Painted(
                $"{shape.Name} aglow",
                1.14f * size.X,
                1.14f * size.Y,
                canvas =>
                {
                    canvas.DrawFitted(halo, Composed.Around(0, 0, 1.14f * size.X, 1.14f * size.Y));
                    canvas.DrawFitted(shape, Composed.Around(0, 0, size.X, size.Y));
                }
            );
        }

        SceneObject Exhibit(Shape shape, Hue hue, float x)
        {
            // Subtracting the lowest painted point rests the solid on the shelf whatever its
            // height: with a minimum of -1.1, its center goes to 0.95 + 1.1 = 2.05.
            var solid = shape.In(hue).Fitted(ExhibitSize, ExhibitSize);
            return stage.Prop(solid, new Vector2(x, ShelfLevel - solid.PaintedBounds.Min.Y), parent: exhibits);
        }
    }
}
