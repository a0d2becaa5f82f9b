/*
 * Sets up a feeding game around one animal object whose sprite the controller changes from round
 * to round. Build places the photo and the animal, hands the animal's renderer and three hidden
 * poofs to the controller, and then adds the plates. The timeline calls FadeAllOptionsAndPoof
 * after a right answer, and in the last round goes on to Opp5Poof and the animal's hop onto the
 * grass.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Assessment.Game033;

/// <summary>On the farm, the child feeds the animal in a photo. The last one hops out of it onto the grass.</summary>
public sealed class Game033Scene() : CheckUpScene(33, Setting.Farm, new AnimalFood(level: 1))
{
    private const float AnimalSize = 2.4f;

    /// <summary>Of the animal that has left its photo.</summary>
    private const float Grown = 1.2f;

    private static readonly Vector2 Photo = new(0, 2.1f);
    private static readonly Vector2 Yard = new(0, -1.9f);
    private static readonly Sprite Print = Drawn.Sprite(
        "photo",
        s =>
        {
            // The legs are drawn first so that the paper covers their tops. The window runs from
            // -116 to 116 around the pivot, so an animal placed at the same point as the photo is
            // centred in it.
            s.Bold(Forms.Box(78, 120, 20, 150, 4).Paired, new Ink(Palette.Wood), 4);
            s.Bold(Forms.Box(-150, -134, 300, 300, 10), new Ink(Palette.Paper), 4);
            s.Fade(Forms.Box(-132, -116, 264, 232), 0xBDEBFF, 0xE9F9FF, 0xBFE79A);
            s.Bold(Forms.Disc(0, -134, 10), new Ink(Palette.Red), 2);
        }
    );

    private static readonly Sprite Blanket = Drawn.Sprite(
        "picnic blanket",
        s => s.Blanket(0, 0, 836, 206, Paints.Cherry)
    );

    protected override Line Story => new("Look at the photos I took!", "¡Mira las fotos que tomé!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var blanket = stage.Prop(Blanket, new Vector2(0, -2.8f), parent: stage.Backdrop, order: -15);
        var photo = stage.Prop(Print, Photo, order: -10).Touchable();
        photo.Add(new EE_Game_033_PhotoPrompt());
        // The icon is just a first sprite: OnChallengeStarting replaces it with the animal of the
        // round.
        var animal = stage.Prop(Icon, Photo, AnimalSize);
        // The poof for the option starts in the yard but is moved to the chosen option before it
        // is shown. The other two stay put, over the photo and where the last animal lands.
        var game = stage.Controller(
            new EE_Game_033_Overriding_Script
            {
                sparkle = Fx.Sparkle.Create(),
                dissaperingPoof = Sounds.Poof,
                animalSprites = stage.Each(round => round.Lesson.Shown[0].Fitted(AnimalSize, AnimalSize)),
                animalSpriteRenderer = animal.Picture(),
                animalPoof = Poof(Photo),
                optionPoof = Poof(Yard),
                characterPoof = Poof(Yard),
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Plate,
                Size = new(3, 2.3f),
                Layout = Layout.Ground(-3.75f),
            }
        );
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        stage.Every(round => round.Correct.After).Sound(Sounds.Munch).Signal(game.FadeAllOptionsAndPoof).Wait(0.8);
        // The five places match the rounds in order, and Zip stops at the shorter list, so a
        // further round would get no place.
        foreach (var (round, place) in stage.Rounds.Zip((float[])[-4.2f, -2.7f, 2.75f, 4.6f, 0]))
        {
            // The last animal is left out because it already stands in the yard itself. Its food
            // is still shown, at the middle place 0.
            if (round != stage.Rounds[^1])
                stage.Reunites([round.Lesson.Shown[0]], level: -3.7f, size: BesideHorse(round), middle: place);
            stage.Reunites([round.Right.Choice.Picture], level: -4.6f, size: 0.85f, middle: place);
        }
        var shadow = stage.Prop(Props.Shadow(190), Yard - new Vector2(0, 1.6f), order: -1).Hidden();
        // These steps have to follow the shared ones above: FadeAllOptionsAndPoof switches off the
        // two poofs that Opp5Poof switches on. The wait of 0.5 lasts as long as the growing, so
        // the shadow appears under an animal of full size.
        stage
            .Rounds[^1]
            .Correct.After.Signal(game.Opp5Poof)
            .Fade(blanket, 0)
            .Move(animal, Yard, seconds: 0.5, hop: 1)
            .Signal(() => animal.ScaleTo(Grown * animal.Scale, 0.5), "grow")
            .Wait(0.5)
            .Show(shadow)
            .Fade(photo, 0)
            .Wait(0.3);
    }

    /// <summary>How large an animal is beside the last one.</summary>
    private static float BesideHorse(StagedRound round) =>
        round.Lesson.Shown[0] == Pictures.Cow.Sprite ? 2.6f
        : round.Lesson.Shown[0] == Pictures.Bird.Sprite ? 0.9f
        : 1.4f;

    /// <summary>
    /// Returns the owner of the emitter, still hidden, because the controller plays a poof by
    /// making its object active.
    /// </summary>
    private static SceneObject Poof(Vector2 at)
    {
        var poof = Fx.Poof.CreateHidden().Owner;
        (poof.Position, poof.Scale) = (at, new Vector2(1.6f));
        return poof;
    }
}
