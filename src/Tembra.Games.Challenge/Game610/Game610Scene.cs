/*
 * Lays out a cave game about a missing part: a row of gems below shows the whole, a heap in the
 * cave shows the part that was found, and three chests offer numbers for the rest. Build makes the
 * props, hands the gem groups of the rounds to Game_610_ChallengeController, and has Direct write
 * each round's timeline, whose signals call that controller. A right answer opens the chest and
 * sends its gems into their outlines in the row. After the rounds, an encore brings the monster
 * forward to be tapped for gems, and the ending gathers the opened chests.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game610;

/// <summary>
/// In the cave, the child works out which chest holds the missing gems, and a monster shares out the hoard.
/// </summary>
public sealed class Game610Scene() : ChallengeScene(610, Setting.Cave, new MissingPart(level: 1))
{
    private const int PerRow = 7;
    /// <summary>
    /// Gems in the row stand SmallestTarget units apart, but Cards.Blank is sized in pixels. This
    /// is one such step in pixels, so that the card can be measured in gems.
    /// </summary>
    private const float CardCell = Scenery.SmallestTarget * Screen.PixelsPerUnit;
    private const float Ledge = -1.25f;
    private const float CaveX = -3.3f;
    private const float ChestSize = 2;
    private const float GemSize = 0.72f;
    private const double PlayTime = 7;
    private const double LeapTime = 0.8;
    private const float MonsterSize = 4;

    /// <summary>How large the monster is behind the chests, beside how large he is in front.</summary>
    private const float Farther = 0.8f;
    private static readonly Vector2 Board = new(2.4f, 3.05f);
    private static readonly Vector2 MonsterFeet = new(0, -2.2f);

    /// <summary>
    /// The box tilts one way and back the other within 0.4 seconds, then rests for the other 1.4
    /// seconds of the loop.
    /// </summary>
    private static readonly AnimationClip Jiggle = new AnimationClip("jiggle", 1.8f, ClipEnd.Loop).Rotate(
        "",
        (0, 0),
        (0.1f, 4),
        (0.3f, -4),
        (0.4f, 0),
        (1.8f, 0)
    );

    private static readonly Sprite OpenChest = Composed.Drawn(
        "open chest",
        170,
        260,
        s =>
        {
            s.ChestBack(0, 124, 160, 100, Paints.Bark);
            s.ChestFront(0, 124, 160, 100, Paints.Bark);
            s.Flat(Box(-44, 40, 88, 76, 14), Paints.Linen);
        }
    );

    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new(
            "A monster hid some of our gems in his treasure chests!",
            "¡Un monstruo escondió algunas de nuestras gemas en sus cofres!"
        );

    /// <summary>
    /// The whole has to fit into two rows of seven, so it is 14 at most. The lower bound rises with
    /// the challenge: the first takes wholes from 4 to 14, the third from 6 to 14.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.Sum(part => part.Count) is var whole && whole <= 2 * PerRow && whole >= challenge + 3;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var rock = stage.Prop(OutdoorArt.Cave, new Vector2(CaveX, Ledge), order: -12);
        var lookout = new Vector2(Board.X, Ledge + 0.45f);
        var onLookout = stage.Prop(
            Monsters.Of(Hue.Green).OnItsFeet(),
            lookout,
            MonsterSize * Farther,
            rock,
            order: -11
        );
        SceneObject[] chests =
        [
            .. Layout
                .Row(Ledge + ChestSize / 2 - 0.1f, width: 6.3f, x: 2.4f)
                .Places(3, 0)
                .Select(at => Chest(stage, at)),
        ];
        stage.DealsOnto(chests, choice => Chests.Numbered(Hue.Brown).With(choice.Picture).Fitted(ChestSize, ChestSize));
        // The monster and the gems he throws hang on this one parent, so a single switch keeps
        // them out of the rounds, and one move and one scaling bring them forward together.
        var hoard = new SceneObject("Hoard", stage.Play).Hidden();
        var game = stage.Controller(
            new Game_610_ChallengeController
            {
                bottomGems = stage.Each(round => AllGems(stage, round)),
                leftCaveGems = stage.Each(round => FoundGems(stage, round)),
                bottomGemsSparkle = Fx.Twinkle.At(new Vector2(0.6f, -2.6f)),
                leftCaveSparkle = Fx.Twinkle.At(new Vector2(CaveX, 0.2f)),
                monster = stage
                    .Prop(Monsters.Of(Hue.Green), MonsterFeet, MonsterSize, hoard)
                    .AsOption(new Game_610_InteractionManager()),
                gemOutAudio = Sounds.Coin,
                endGameClickableGems =
                [
                    .. Enumerable.Range(0, 8).Select(gem => ThrownGem(stage, hoard, gem, y: -3.2f, step: 1.2f)),
                ],
                endGameGemsBurst =
                [
                    .. Enumerable
                        .Range(0, 8)
                        .Select(gem => ThrownGem(stage, hoard, gem, y: -2.2f, step: 0.93f, from: 1.95f)),
                ],
            }
        );
        var keyboard = new Game_610_KeyboardAccessibilityManager();
        stage.Keyboard = keyboard;
        stage.HowToPlay =
            new Line("You can touch the gems to count them.", "Puedes tocar las gemas para contarlas.") + Patter.TapIt;
        foreach (var round in stage.Rounds)
            Direct(stage, round, game);

        // The keyboard manager looks for this tag to highlight the monster again after Enter, once
        // the challenges are over.
        game.monster.Tag = FocusTags.GameOptionsOS;
        var encore = stage.InvitesAfterwards(
            new("The monster wants to share. Tickle him!", "El monstruo quiere compartir. ¡Hazle cosquillas!")
        );
        // The hoard takes over from the monster on the ledge without a visible jump. At scale 0.8
        // his feet lie at 0.8 * (0, -2.2) = (0, -1.76) from the hoard's origin, so the hoard is
        // put at (2.4, -0.8) - (0, -1.76) = (2.4, 0.96) and he stands exactly on the lookout.
        // Moving the hoard to zero at scale 1 then brings him to MonsterFeet.
        encore
            .Before.Signal(
                () =>
                {
                    (hoard.Position, hoard.Scale) = (lookout - Farther * MonsterFeet, new Vector2(Farther));
                    (onLookout.Active, hoard.Active) = (false, true);
                    // Nobody sees what he holds behind his back.
                    foreach (var gem in hoard.Children.Where(thing => thing != game.monster))
                    {
                        gem.Opacity = 0;
                        // A fade of no length, put off by half the leap, makes the gem appear in
                        // one step after 0.4 seconds.
                        gem.FadeTo(1, 0).After(LeapTime / 2);
                    }
                },
                "the monster comes forward"
            )
            .Move(hoard, Vector2.Zero, LeapTime, hop: 1)
            .Scale(hoard, 1, LeapTime)
            .Fade(rock, 0)
            .Sound(Sounds.Giggle)
            .Signal(game.AcceptOptionInput);
        // The child has 7 seconds for tapping. The last wait of 2 seconds lets the burst land, as
        // a gem flies for 0.9 seconds.
        encore.After.Wait(PlayTime).Signal(game.PlayEndGameGemBurst).Signal(keyboard.ResetAccessibility).Wait(2);
        encore.Then(stage.Ending);
        // The monster is left out, so he stays for the ending while the gems around him fade.
        foreach (var gem in hoard.Children.Where(thing => thing != game.monster))
            stage.Ending.Before.Fade(gem, 0);
        // Rounds may share a missing number, so duplicates go and the rest are put in order: 5, 3
        // and 5 give two chests, with 3 and 5 gems.
        stage.Reunites(
            stage.Rounds.Select(round => round.Lesson.Quantities[1].Count).Distinct().Order().Select(Opened),
            level: -3.95f,
            step: 1.8f,
            size: 2.4f
        );
        // Four taps on the monster, out of eight gems he has to throw. Each waits until the hoard
        // is switched on and the play area is fully opaque, since he cannot be tapped before.
        stage.Key.Ending.AddRange(
            Enumerable.Repeat(
                new Turn(Move.Tap(game.monster)) { When = () => hoard.Active && stage.Play.Opacity == 1 },
                4
            )
        );
    }

    private static void Direct(Stage stage, StagedRound round, Game_610_ChallengeController game)
    {
        var (found, missing) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        // What a right answer reveals hangs on this hidden group, which is a child of the round's
        // group and laid over the right chest's place.
        var (opened, at) = (new SceneObject("Opened chest", round.Group).Hidden(), round.Right.Object.Position);
        stage.Prop(
            Opened(missing).Fitted(ChestSize, 2 * ChestSize),
            at + new Vector2(0, 0.59f),
            parent: opened,
            order: 20
        );
        // The sum has the size and place of the question's card, so the answer appears where the
        // question stands. It is hidden on its own as well, because Enter brings it in after the
        // group is switched on.
        var sum = stage
            .Prop(
                Cards.Blank(Hue.Green, 460, 150).With($"{found} + {missing} = {found + missing}"),
                Board,
                parent: opened,
                order: 1
            )
            .Hidden();
        stage.Prop(Cards.Blank(Hue.Purple, 460, 150).With(round.Lesson.Shown[0]), Board, parent: round.Group);
        stage.Prop(OutdoorArt.Chains, Board, parent: round.Group, order: -1);

        // The boxes are shared by the rounds, so each round first puts them at rest. They start to
        // jiggle when StartBoxWiggle switches their animators on after the question.
        round.Prepare(() => round.Options.ForEach(option => StandStill(option.Object.Parent!.Require<Animator>())));
        // FadeInLeftCaveGems also puts out the sparkle over the row, and StopSparkle later puts
        // out the one in the cave, so these signals have to come in this order.
        round
            .Question.Before.Sound(Sounds.Sparkle)
            .Wait(1)
            .Signal(game.FadeInLeftCaveGems)
            .Sound(Sounds.Sparkle)
            .Wait(0.5);
        round.Question.After.Signal(game.StopSparkle).Signal(game.StartBoxWiggle);
        // The controller closes the gems to touch on a wrong answer. This opens them again once
        // the feedback is over, for every wrong chest.
        foreach (var wrong in round.Options.Where(option => !option.IsRight))
            wrong.Feedback.After.Signal(() => game.TurnExtraOptionsColliderOnOff(true), "let the gems be counted");
        // The row's group also holds a numeral and a card, added after the gems, so Take cuts them
        // off. With 5 found and 3 missing, places 5, 6 and 7 are filled, by flights of 0.5, 0.58
        // and 0.66 seconds that land one after another.
        round.FillsGap(() =>
        {
            opened.Active = true;
            sum.Enter();
            foreach (var (place, gem) in game.bottomGems[round.Index].Children.Take(found + missing).Index())
                if (place >= found)
                    LeapOut(gem, at, 0.5 + 0.08 * (place - found));
        });
        round.Correct.Before.Sound(Sounds.Coin);
        round.Correct.After.Signal(game.StopGemWiggle);
    }

    /// <summary>From the open chest to its outline in the row.</summary>
    private static void LeapOut(SceneObject outline, Vector2 chest, double seconds)
    {
        // A passing gem makes the flight, and the outline keeps its place in the row. On landing
        // the flyer is destroyed and the outline takes on the gem's picture, so the number of
        // children in the row is the same as before.
        var gem = new SceneObject("Gem on its way", outline.Parent) { Position = chest };
        gem.Add(new SpriteRenderer { Sprite = InRow(Pictures.Gem), Order = 40 });
        gem.ArcTo(outline.Position, 0.8f, seconds)
            .Then(() =>
            {
                gem.Destroy();
                outline.Picture().Sprite = InRow(Pictures.Gem);
            });
    }

    private static Sprite Opened(int gems) =>
        Mounting.Compose(
            Mounting.Compose(OpenChest, Groups.Rows(Pictures.Gem, gems, perRow: 5), 0.36f, new Vector2(0, 0.04f)),
            Lettering.Of(gems, size: 70),
            1,
            new Vector2(0, -0.98f)
        );

    private static void StandStill(Animator box)
    {
        // Reset comes before switching off, or a box caught in the middle of a jiggle would stay
        // tilted.
        box.Reset();
        box.Enabled = false;
    }

    private static SceneObject Chest(Stage stage, Vector2 at)
    {
        // The jiggle turns this parent and leaves the chest's own transform alone. The controller
        // and StandStill look for the Animator on the chest's parent, so the nesting must stay.
        // The second clip moves nothing and holds, which ends the loop when its trigger is set.
        var box = new SceneObject("Box", stage.Play) { Position = at };
        box.Add(
            new Animator
            {
                States = new AnimationSet(Jiggle).With(
                    new AnimationClip(Game_610_ChallengeController.StopTrigger, 0.1f, ClipEnd.Hold)
                ),
            }
        );
        return stage
            .Prop(Chests.Numbered(Hue.Brown), at, ChestSize, box)
            .Unseen()
            .AsOption(new Game_610_InteractionManager())
            .Hidden();
    }

    private static SceneObject AllGems(Stage stage, StagedRound round)
    {
        var whole = round.Lesson.Quantities.Sum(part => part.Count);
        // Halves are rounded up, so 9 gems make a row of 5 and a row of 4. The point called middle
        // is the centre of the upper row, from which Gems counts downwards.
        var (perRow, middle) = ((whole + 1) / 2, new Vector2(0.6f, -2.1f));
        var group = Gems(stage, round, whole, perRow, middle, Scenery.SmallestTarget);
        // This must run before the numeral and the card join the group, or they would be made
        // touchable and rock like gems.
        foreach (var gem in group.Children)
            gem.Touchable().Add(new Game_610_GemsWiggle());
        foreach (var missing in group.Children.Skip(round.Lesson.Quantities[0].Count))
            missing.Picture().Sprite = InRow(OutdoorArt.MissingGem);
        // One step to the left of the leftmost gem and halfway between the two rows. With 5 in a
        // row, the first gem is 2 steps left of the middle and the numeral 3.
        var beside = middle - Scenery.SmallestTarget * new Vector2(perRow / 2f + 0.5f, 0.5f);
        stage.Prop(Cards.Numeral(whole), beside, size: 1.1f, group).Unseen();
        // On a card of their own, they are not taken for more gems than there are.
        var card = Cards.Blank(Hue.Blue, (int)((perRow + 1.2f) * CardCell), (int)(2 * CardCell));
        // Half a step to the left, the card is centred on the gems and the numeral's column
        // together: 5 gems and the numeral take 6 steps, and the card is 6.2 wide.
        stage.Prop(card, middle - Scenery.SmallestTarget * new Vector2(0.5f, 0.5f), parent: group, order: -6).Unseen();
        return group;
    }

    /// <summary>
    /// The same size that Gems gives the row, so changing the picture between outline and gem does
    /// not change how large it looks.
    /// </summary>
    private static Sprite InRow(Sprite gem) =>
        gem.Fitted(GemSize * Scenery.SmallestTarget, GemSize * Scenery.SmallestTarget);

    private static SceneObject FoundGems(Stage stage, StagedRound round)
    {
        var found = round.Lesson.Quantities[0].Count;
        var (perRow, step) = (3, 0.74f);
        var group = Gems(stage, round, found, perRow, new Vector2(CaveX, Ledge + 0.65f), step);
        // They lie on a heap, with the rest of them on top.
        foreach (var (index, gem) in group.Children.Index())
        {
            // Rows are counted from the bottom up, and a short last row is centred. Of 5 gems,
            // three lie below and two above, at half a step (0.37) to either side of CaveX.
            var row = index / perRow;
            var inRow = Math.Min(perRow, found - row * perRow);
            gem.Position = new(CaveX + step * (index % perRow - (inRow - 1) / 2f), Ledge + 0.65f + 0.7f * step * row);
        }
        stage.Prop(Cards.Numeral(found), new(CaveX, 3.1f), size: 1.1f, group).Unseen();
        return group;
    }

    private static SceneObject Gems(Stage stage, StagedRound round, int count, int perRow, Vector2 top, float step)
    {
        var group = new SceneObject("Gems", round.Group);
        // Places run from left to right and then down: with 5 in a row, index 7 is column 2, in
        // the middle, one step below the top. The gems start unseen, and the controller fades them
        // in.
        for (var index = 0; index < count; index++)
            stage
                .Prop(
                    Pictures.Gem,
                    top + step * new Vector2(index % perRow - (perRow - 1) / 2f, -(index / perRow)),
                    GemSize * step,
                    group
                )
                .Unseen();
        return group;
    }

    /// <summary>It waits behind the monster, and lands to his left or right in turn.</summary>
    private static SceneObject ThrownGem(
        Stage stage,
        SceneObject hoard,
        int index,
        float y,
        float step,
        float from = 0.7f
    )
    {
        var start = MonsterFeet + new Vector2(0, 1.5f);
        // They are strewn about, so that it does not matter how many come.
        var strewn = y + 0.25f * (index * 3 % 5 - 2);
        // Gems go in pairs, even ones to the right and odd ones to the left. With from 0.7 and
        // step 1.2, gems 0 and 1 land at 0.7 and -0.7, gems 2 and 3 at 1.9 and -1.9. The start is
        // taken off because the clip moves the gem relative to where it waits.
        var way = new Vector2((index % 2 == 0 ? 1 : -1) * (from + step * (index / 2)), strewn) - start;
        var flight = new AnimationClip(Game_610_ChallengeController.ThrowTrigger, 0.9f, ClipEnd.Hold).Move(
            "",
            (0, 0, 0),
            (0.4f, way.X / 2, 3.6f),
            (0.9f, way.X, way.Y)
        );
        return stage.Prop(Pictures.Gem, start, size: 0.9f, hoard).Animated(null, flight);
    }
}
