/*
 * Places two option cards where two stacks of cameras stand, with a strip of film above. In each
 * stack the controller shows the camera of the current challenge. A right answer sounds the
 * shutter, the delivery takes the picture to the round's frame on the film, and a photo hidden
 * there is then shown in its place.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game329;

/// <summary>
/// On the savanna, two cameras each show an animal, and the one that the child picks goes onto the roll of film.
/// </summary>
public sealed class Game329Scene() : GuidedScene(329, Setting.Savanna, new AnimalBodies(level: 2))
{
    private const float PhotoStep = 1.75f;
    private const float PhotoSize = 1.35f;

    /// <summary>
    /// Entry 0 is the left side and entry 1 the right. Cameras and option cards both use these
    /// places, so they move together.
    /// </summary>
    private static readonly Vector2[] Lenses = [new(-2.6f, -1.2f), new(2.6f, -1.2f)];
    private static readonly Vector2 Roll = new(0, 2.85f);
    private static readonly Sprite Film = Drawn.Sprite(
        "roll of film",
        s =>
        {
            s.Flat(Box(-362, -84, 724, 168, 10), Ink.Dusk);
            // The start values run from -350 to 322, which makes 25 pairs of holes along the two
            // long edges.
            for (var x = -350; x < 350; x += 28)
                s.Flat(Box(x + 6, -77, 14, 10, 2) + Box(x + 6, 67, 14, 10, 2), Ink.White);
            // Five frames, centred on -280, -140, 0, 140 and 280. The photos are placed separately
            // by PhotoStep, so a change of spacing or number has to be made in both.
            for (var x = -280; x <= 280; x += 140)
                s.Flat(Box(x - 64, -59, 128, 118, 6), new Ink(Palette.Paper));
        }
    );

    public override Sprite Icon => Pictures.Camera;
    protected override Line Story => new("We are taking photos of animals!", "¡Estamos tomando fotos de animales!");

    protected override bool Suits(Round round, int challenge) => AnimalBodies.SuitsCollection(round, challenge);

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_329_ChallengeController
            {
                leftObj = Cameras(stage, side: 0),
                rightObj = Cameras(stage, side: 1),
                birdOption = delivery.Load,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Gray, 220, 200),
                Size = new(2.9f, 2.7f),
                Layout = Layout.At(Lenses),
                Children = OptionStyle.Cards,
            }
        );
        stage.PointsAtOptionsWith(game.OptionWiggle);
        stage.Intro.After.Signal(game.SwitchMouthResolver);

        stage.KeepsWhatFollows();
        stage.Prop(Film, Roll, order: -2).HeldUp(stage);
        foreach (var round in stage.Rounds)
        {
            // Index 2 is the middle of the film: index 0 goes to x = -3.5 and index 4 to 3.5.
            var frame = Roll + new Vector2(PhotoStep * (round.Index - 2), 0);
            var photo = stage.Prop(round.Right.Choice.Picture, frame, PhotoSize, order: 1).Hidden();
            round.Correct.After.Sound(Sounds.Shutter).Wait(0.3);
            delivery.Sends(round, game.DeactivateCorrectOption, frame, PhotoSize);
            round.Solved.After.Show(photo).Play(photo, Motions.Squash);
        }
    }

    private SceneObject Cameras(Stage stage, int side)
    {
        var cameras = new SceneObject("Cameras", stage.Play);
        // The loop includes RoundCount, which makes one camera more than there are rounds. Camera
        // 0 is active before the first challenge, and the controller then asks for the one with
        // the challenge's number. Challenge 1 uses hues 2 and 3, challenge 2 uses 4 and 5, so no
        // index comes twice.
        for (var challenge = 0; challenge <= RoundCount; challenge++)
            stage
                .Prop(Gadgets.Camera(Hue.At(2 * challenge + side)), Lenses[side], parent: cameras)
                .ForRound(challenge)
                .Active = challenge == 0;
        return cameras;
    }
}
