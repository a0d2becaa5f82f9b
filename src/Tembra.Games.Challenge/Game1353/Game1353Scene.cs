/*
 * Builds a game of three ice blocks in which the right one is cracked and the thing inside comes
 * out. The blocks are made once and used again in every round, so each round sets their pictures
 * and puts them back in place before it starts. The controller gets the sunbeam and, for each
 * block, an intact sprite, a cracked one and a splash. A solved round drops the thing to the
 * ground, and after the explanation all the options fade together.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game1353;

/// <summary>
/// On the ice, the child finds the frozen thing that starts with a sound, and a sunbeam thaws it out.
/// </summary>
public sealed class Game1353Scene() : ChallengeScene(1353, Setting.Ice, new FirstSounds(level: 3))
{
    private const int Blocks = 3;
    private const float BlockSize = 2.7f;
    private const float ThingSize = 1.7f;
    /// <summary>
    /// Left of and below the middle of the block, because the drawn ice has its side faces along
    /// the top and the right.
    /// </summary>
    private static readonly Vector2 InIce = new(-0.1f, -0.15f);

    /// <summary>From the middle of a block.</summary>
    private const float Ground = -1.2f;
    /// <summary>
    /// Sun and beam share this place, so that the beam comes out of the sun.
    /// </summary>
    private static readonly Vector2 SunPlace = new(3.4f, 3.2f);
    private const double FreeingTime = 0.3;
    private static readonly Sprite Intact = Ice(isCracked: false);
    private static readonly Sprite Cracked = Ice(isCracked: true);

    public override Sprite Icon => Holders.IceBlock.With(base.Icon);
    protected override Line Story =>
        new("Everything has frozen! The sun will help us.", "¡Todo se congeló! El sol nos va a ayudar.");

    /// <summary>The sun shines above the ice, so it is not offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Sun);

    protected override void Build(Stage stage)
    {
        var sun = stage.Prop(Pictures.Sun, SunPlace, size: 2).Animated(Motions.Breathe);
        SceneObject[] blocks = [.. Layout.Row(-2.5f, width: 9.9f).Places(Blocks, 0).Select(at => Block(stage, at))];
        // The three lists run parallel to the blocks, with one entry for each in the same order.
        var game = stage.Controller(
            new Game_353_2A_ChallangeController
            {
                TrailObject = SeekingTrail.Beam(stage, SunPlace),
                iceCrack = Sounds.Snap,
                iceBlast = Sounds.Splash,
                trailHitClip = Sounds.Whoosh,
                blocks = new(
                    [.. blocks.Select(_ => Intact)],
                    [.. blocks.Select(_ => Cracked)],
                    [.. blocks.Select(block => Fx.Splash.CreateHidden(block).Owner)]
                ),
            }
        );

        stage.HowToPlay = Patter.TapIt;
        // Wrong blocks stay through the explanation, and the signal at the end of each round's
        // loop clears them with the rest.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        foreach (var round in stage.Rounds)
        {
            foreach (var (choice, block) in round.Mixed(Blocks).Zip(blocks))
            {
                var data = round.Offer(block, choice, round.Lesson.Right.Contains(choice)).Data;
                data.optionSprite = choice.Picture.Fitted(ThingSize, ThingSize);
                // The shadow is not listed, since it follows the fading of the holder by itself.
                data.overrideFadingSprites = [block.Part(OptionPart.Holder), block.Part(OptionPart.Picture)];
                round.Prepare(() => block.Play(Motions.PopIn));
            }
            // The second tap is on a wrong option, and First throws if a round offers none.
            round.Turns.Add(
                new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options.First(option => !option.IsRight).Object))
            );
            // The last round may have moved a picture out of its block, so each is set again. What
            // is centred is the painted part, not the sprite: with a painted centre at (0, 0.4),
            // the picture goes to (-0.1, -0.55) from the middle of the block.
            round.Prepare(() =>
            {
                foreach (var option in round.Options)
                    option.Object.Part(OptionPart.Picture).Position =
                        option.Object.Position + InIce - option.Data.optionSprite!.PaintedBounds.Center;
            });
            var (thing, look) = (
                round.Right.Object.Part(OptionPart.Picture),
                round.Right.Data.optionSprite!.PaintedBounds
            );
            // Subtracting the lowest painted point puts the thing's foot on Ground: with a lowest
            // point of -0.8 the picture goes to -0.4, and its foot to -1.2. X stays as it was in
            // the ice, so the thing moves straight down or up. The hop is delayed by FreeingTime
            // to follow the move.
            round
                .Solved.Before.Hide(game.TrailObject.Owner)
                .Hide(round.Right.Mark)
                .Move(
                    thing,
                    round.Right.Object.Position + new Vector2(InIce.X - look.Center.X, Ground - look.Min.Y),
                    FreeingTime
                )
                .Signal(() => thing.Play(Motions.Hop).After(FreeingTime), "be glad to be free")
                .Play(sun, Motions.Spin);
            round.Correct.After.Signal(() => game.FadeAllOptions(stage.Effects.fadeSpeed), "clear the ice");
        }
        stage.Reunites(round => round.Right.Choice.Picture, level: -3.2f, size: 1.7f);
    }

    private static SceneObject Block(Stage stage, Vector2 at)
    {
        var block = new SceneObject("Ice block", stage.Play) { Position = at }.Hidden();
        // The parts are named after OptionPart because Part looks them up so. The holder has to
        // come before the shadow, which asks for it at once.
        stage.Prop(Intact, at, parent: block, order: 1).Name = nameof(OptionPart.Holder);
        stage
            .Prop(Props.Shadow(200), at - new Vector2(0.1f, 1.3f), parent: block)
            .Add(new FadesWith { Leader = block.Part(OptionPart.Holder).Picture() });
        stage.Prop(Pictures.Snowflake, at + InIce, ThingSize, block).Name = nameof(OptionPart.Picture);
        Fx.Twinkle.CreateHidden(block).Owner.Name = nameof(OptionPart.Mark);
        block.Add(new BoxCollider { Size = new(BlockSize) });
        block.Add(new SortingGroup { Order = 10 });
        block.Add(new InteractionManager());
        return block;
    }

    /// <summary>Clear enough to see what is inside.</summary>
    private static Sprite Ice(bool isCracked) =>
        Composed.Drawn(
            isCracked ? "cracked clear ice" : "clear ice",
            224,
            224,
            s =>
            {
                Ink ice = 0x7CCBF0;
                var whole = Polygon(-102, -76, -76, -102, 102, -102, 102, 76, 78, 102, -102, 102);
                s.Flat(whole, ice.Alpha(0.25f));
                // Cutting away the box leaves only the strips above -76 and right of 78. These
                // sides are denser, while the front stays at a quarter opacity over the thing.
                s.Flat(whole - Box(-104, -76, 182, 180), ice.Alpha(0.7f));
                s.Edge(whole, ice.Dark(0.15f), 5);
                s.Line("M-88-30V-60H-60M-60-89H40M62 56V86H36", Ink.White, 7);
                // The cracks are added to the same drawing, so swapping the sprites changes
                // nothing else about the block.
                if (isCracked)
                    s.Line(
                        "M-10-76L8-36L-16 0L12 42L-6 102M-16 0L-60-14L-102 16M12 42L48 26L78 44M8-36L52-48",
                        ice.Dark(0.5f),
                        5
                    );
            }
        );
}
