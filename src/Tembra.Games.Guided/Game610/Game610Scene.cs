/*
 * Builds a cave of found gems, a card with the whole amount and numbered chests, one of which
 * holds the missing gems. Furnish makes the gems and signs of each round and returns them as a
 * GemChallenge, through which the controller fades them in and completes them. Before each
 * question the cave appears first and the card after it. A right answer swaps in the solved sum
 * and the open lid, and Send lets the missing gems fly to their places on the card.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game610;

/// <summary>In the cave, the child works out how many gems are missing, and finds the chest that holds them.</summary>
public sealed class Game610Scene() : GuidedScene(610, Setting.Cave, new MissingPart(level: 3))
{
    private const double FlightTime = 0.6;
    private const double BetweenGems = 0.12;
    private const float FlightHeight = 1;
    /// <summary>
    /// The number of gems found in challenge 3, as Suits demands; CompleteGems fades these to leave
    /// the missing ones bright.
    /// </summary>
    private const int DimmedGems = 9;
    private const float Ledge = -1.3f;
    private const float CaveX = -3.3f;
    private const float SmallGem = 0.62f;
    private const int PerShelf = 4;

    /// <summary>The middle of the card that shows all gems.</summary>
    private static readonly Vector2 Hoard = new(2.45f, 0.4f);

    /// <summary>A ledge in the hollow, for a row of gems.</summary>
    private static readonly Sprite Shelf = Drawn.Sprite(
        "ledge for gems",
        s => s.Flat(Forms.Box(-108, 0, 216, 8, 4), 0x8C79C9)
    );

    /// <summary>The chest's lid stands open, and its gems are seen. It covers the closed one.</summary>
    private static Sprite OpenLid(int gems) =>
        Composed.Painted(
            $"open lid over {gems} gems",
            170,
            260,
            canvas =>
            {
                // Gems overlap slightly: the step is 0.93 * 28 = 26.04, centred on zero, so three
                // of them lie at -26.04, 0 and 26.04.
                const float Gem = 28;
                new Sketch(canvas).ChestBack(0, 74, 160, 100, Paints.Bark);
                for (var place = 0; place < gems; place++)
                    canvas.DrawFitted(
                        Pictures.Gem,
                        Composed.Around((place - (gems - 1) / 2f) * 0.93f * Gem, -38, Gem, Gem)
                    );
            }
        );

    public override Sprite Icon => Pictures.Gem;

    protected override Line Story =>
        new(
            "Some of our gems are hidden in a treasure chest!",
            "¡Algunas de nuestras gemas están escondidas en un cofre!"
        );
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        _ = new Frames(
            stage,
            Chests.Numbered,
            new() { Size = new(2.7f, 2.4f), Layout = Layout.Ground(-3.85f, width: 9.4f) }
        );
        stage.Prop(OutdoorArt.Cave, new Vector2(CaveX, Ledge), order: -12);
        stage.OwnSubjects();

        // The controller reads this list by ChallengeId - 1, so it needs one entry per round, in
        // the order of the rounds.
        var challenges = stage.Each(round => Furnish(stage, round));
        var game = stage.Controller(new Override_GP_Game_610_ChallengeController { challenges = challenges });
        stage.Keyboard = new Override_GP_Game_610_KeyboardAccessibilityManagerGenericScript();
        stage
            .Every(round => round.Question.Before)
            .Signal(game.FadeInGemsNDigi)
            .Sound(Sounds.Sparkle)
            .Wait(0.5)
            .Signal(game.FadeInBelowGems);
        foreach (var round in stage.Rounds)
            round.FillsGap(game.CompleteGems);
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        stage.Reunites(OpenChest, level: -3.7f, step: 3, size: 2.6f);

        // The first entry of Below is the numeral, which must not rock, so it is skipped. Only the
        // last round's gems can be pressed.
        foreach (var gem in challenges[^1].Below.Skip(1))
            gem.Touchable().Add(new GP_Game_610_GemController());
        stage
            .Rounds[^1]
            .Question.Before.Say(
                new Line("You can touch the gems to count them.", "Puedes tocar las gemas para contarlas.")
            );
    }

    private static Sprite OpenChest(StagedRound round)
    {
        var missing = round.Lesson.Quantities[1].Count;
        return Composed.Painted(
            $"open chest of {missing} gems",
            170,
            190,
            canvas =>
            {
                // The closed chest is painted first and the lid over it. Both share the middle (0,
                // 15), which keeps them aligned although their heights differ.
                round.Answer.Draw(canvas, Composed.Around(0, 15, 170, 160));
                OpenLid(missing).Draw(canvas, Composed.Around(0, 15, 170, 260));
            }
        );
    }

    /// <summary>
    /// Challenge 2 needs exactly 12 found gems: in Below the numeral has index 0 and the found gems
    /// 1 to 12, so dimming from index 13 on hits just the missing ones. Challenge 3 takes only 9
    /// and 5. A change to either number has to be matched in the controller's fades.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        (challenge, round.Quantities[0].Count, round.Quantities[1].Count)
            is
                (1, <= 6, _)
                or
                (2, Override_GP_Game_610_ChallengeController.BrightBelowGems - 1, <= 4)
                or
                (3, DimmedGems, 5);

    /// <summary>One by one they fly to their outlines.</summary>
    private static void Send(StagedRound round, SceneObject[] gems)
    {
        foreach (var (index, gem) in gems.Index())
        {
            var coming = new SceneObject("Gem on its way", round.Group) { Position = round.Right.Object.Position };
            coming.Add(new SpriteRenderer { Sprite = gem.Picture().Sprite, Order = 40 });
            // Picture and size are kept before the outline replaces them; the landing puts the
            // picture back, and the outline is fitted to that size.
            var (whole, size) = (gem.Picture().Sprite!, gem.Picture().Sprite!.Size);
            gem.Picture().Sprite = OutdoorArt.MissingGem.Fitted(size.X, size.Y);
            // Starts are 0.12 seconds apart, so the fifth gem leaves after 0.48 and lands after
            // 1.08 seconds.
            coming
                .ArcTo(gem.Position, FlightHeight, FlightTime)
                .After(index * BetweenGems)
                .Then(() =>
                {
                    coming.Destroy();
                    gem.Picture().Sprite = whole;
                });
        }
    }

    private static GemChallenge Furnish(Stage stage, StagedRound round)
    {
        var (found, missing) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        var whole = found + missing;
        // Stays hidden until FadeInBelowGems activates it as BelowParent.
        var row = new SceneObject("Gems below", round.Group).Hidden();
        // The card and its chains follow this numeral's fade, so the controller has to fade only
        // the numeral and the gems.
        var count = Numeral(whole, Hoard - new Vector2(2.5f, 0), row);
        stage
            .Prop(Cards.Blank(Hue.Blue, 520, 226), Hoard, parent: row, order: -6)
            .Add(new FadesWith { Leader = count.Picture() });
        // It hangs from the sum.
        stage.Prop(OutdoorArt.Chains, Hoard, parent: row, order: -7).Add(new FadesWith { Leader = count.Picture() });
        var (board, right) = (new Vector2(Hoard.X, 3.15f), round.Right);
        var sum = stage.Prop(Cards.Blank(Hue.Purple, 460, 150).With(round.Lesson.Shown[0]), board, parent: round.Group);
        stage
            .Prop(OutdoorArt.Chains, board, parent: round.Group, order: -1)
            .Add(new FadesWith { Leader = sum.Picture() });
        // Subtracting one keeps a full row from adding an empty ledge: 6 gems get two ledges, 12
        // get three. The 0.66 between ledges equals the step of the gem rows.
        for (var shelf = 0; shelf <= (found - 1) / PerShelf; shelf++)
            stage.Prop(Shelf, new(CaveX, 1.27f - 0.66f * shelf), parent: round.Group, order: -8);
        var solved = stage
            .Prop(
                Cards.Blank(Hue.Green, 460, 150).With(Lettering.Of($"{found} + {missing} = {whole}")),
                board,
                parent: round.Group,
                order: 1
            )
            .Hidden();
        var treasure = stage
            .Prop(
                OpenLid(missing).Fitted(right.Look!.Whole.Size.X, 5),
                Vector2.Zero,
                parent: stage.DuringOnly(round, right.Object),
                order: 30
            )
            .Hidden();
        treasure.LocalPosition = Vector2.Zero;
        // The solved sum lies over the open one at the same spot and with a higher order, so
        // showing it is enough to cover the question.
        round.FillsGap(() => (solved.Active, treasure.Active) = (true, true));
        round.Correct.Before.Play(treasure, Motions.PopIn).Sound(Sounds.Coin);

        // Rounds up, so that the gems fill at most three rows: 14 give rows of 5, 5 and 4.
        var perRow = (whole + 2) / 3;
        var gems = Gems(
            whole,
            perRow,
            Hoard + new Vector2(0.6f, 0.8f),
            step: 0.8f,
            size: 0.76f,
            row,
            there: round.Number == 1 ? found : whole
        );
        // In round 1 the missing places are outlines, so they get the first gem's picture here.
        // Send copies whatever picture it finds and therefore relies on this having run; otherwise
        // outlines would fly.
        round.FillsGap(() => Array.ForEach(gems, gem => gem.Picture().Sprite = gems[0].Picture().Sprite));
        round.Correct.Before.Signal(() => Send(round, gems[found..]), "the gems come out of the chest");
        // The numeral has to lead both InCave and Below, since the controller skips or subtracts
        // one entry for it. In the last round nothing lies under the cave, which leaves the child
        // to work out the missing gems.
        return new()
        {
            InCave =
            [
                Numeral(found, new(CaveX, 3.05f), round.Group),
                .. Gems(found, perRow: PerShelf, new(CaveX, 1.55f), step: 0.66f, SmallGem, round.Group),
            ],
            UnderneathCave =
                round.Number == stage.Rounds.Count
                    ? []
                    : Gems(missing, missing, new(CaveX, -0.75f), step: 0.66f, SmallGem, round.Group),
            BelowParent = row,
            Below = [count, .. gems],
        };

        SceneObject Numeral(int number, Vector2 at, SceneObject parent) =>
            stage.Prop(Cards.Numeral(number), at, size: 1.1f, parent).Unseen();

        // Rows are centred on top and grow downwards: with 4 per row and a step of 0.66, the gems
        // stand at -0.99, -0.33, 0.33 and 0.99 from it. A shorter last row starts at the left.
        // From index there on, outlines take the gems' place.
        SceneObject[] Gems(
            int count,
            int perRow,
            Vector2 top,
            float step,
            float size,
            SceneObject parent,
            int there = int.MaxValue
        ) =>
            [
                .. Enumerable
                    .Range(0, count)
                    .Select(index =>
                        stage
                            .Prop(
                                index < there ? Pictures.Gem : OutdoorArt.MissingGem,
                                top + step * new Vector2(index % perRow - (perRow - 1) / 2f, -(index / perRow)),
                                size,
                                parent
                            )
                            .Unseen()
                    ),
            ];
    }
}
