/*
 * Stages a clock-reading game in which a guest hops in and asks during each round, and a tea party
 * ends it. Adapted picks the kind of question, and Build sets up the shared middle clock, the
 * guests and the controller, then adds steps to each round's question and correct phases.
 * ShowClock furnishes the rounds with the middle clock; the others get a table instead.
 * Game_602_ChallengeController.ShowsMiddleClock makes that choice for questions, option layout and
 * props alike, so the three stay in step. HoldTheParty adds the closing scene after the rounds are
 * written.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game602;

/// <summary>
/// In the tree house, one guest after another hops in to ask the time, and a cuckoo calls each right answer.
/// </summary>
public sealed class Game602Scene() : ChallengeScene(602, Setting.TreeHouse, new ReadTheClock(level: 3))
{
    private const float DialSize = 3.3f;
    private const int BehindTable = -6;
    private static readonly Vector2 Dial = new(0, 1.1f);
    private static readonly Vector2 Doorway = new(0, 3.3f);
    private static readonly Vector2 Table = new(1.3f, -1.2f);
    private static readonly Vector2 GuestPlace = new(-4, -1.7f);

    /// <summary>
    /// Must stay below Table: static fields are initialised in the order of the text, so above it
    /// this would read a Table that is still zero.
    /// </summary>
    private static readonly Vector2 TeaCloth = new(Table.X, -3.25f);

    /// <summary>Out of the way of the clocks on the ground.</summary>
    private static readonly Vector2 FarCloth = new(3.9f, -1.5f);

    private static readonly Sprite Cloth = Drawn.Sprite("tea cloth", s => s.Blanket(0, 0, 440, 84, Paints.Rose));

    /// <summary>
    /// Shapes are painted in order, so the roof covers the top of the body and the dark doorway
    /// lies over both.
    /// </summary>
    private static readonly Sprite Casing = Drawn.Sprite(
        "cuckoo clock",
        s =>
        {
            s.Line("M0-270V-330", Paints.Bark, 7);
            s.Bold(Polygon(-150, 150, -150, -150, 0, -256, 150, -150, 150, 150).Rounded(10), Paints.Timber, 6);
            s.Bold(Tube("M-178-138L0-264L178-138", 30), Paints.Cherry, 4);
            s.Flat(Arch(0, -142, 76, 78), Ink.Dusk);
        }
    );

    public override Sprite Icon => Pictures.Clock;

    protected override Line Story =>
        new("Our friends must not be late for the tea party!", "¡Nuestros amigos no deben llegar tarde a la merienda!");

    /// <summary>
    /// Challenges 2 to 4 keep their round from ReadTheClock. Any other takes the round at the same
    /// position in a FindTheClock lesson of equal level, so challenge 1 takes element 0.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        Game_602_ChallengeController.ShowsMiddleClock(challenge)
            ? round
            : new FindTheClock(Lesson.Level).Rounds(Language, RoundCount, Number)[challenge - 1];

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The casing and the dial must both be children of this object, because the controller's
        // MiddleClockOnOff fades its children. The orders -7 and -6 put the dial before the
        // casing.
        var clock = new SceneObject("Middle clock", stage.Play);
        stage.Prop(Casing, Dial, parent: clock, order: -7).Unseen();
        var face = stage.Prop(Clocks.Dial, Dial, DialSize, clock, order: -6).Unseen().Picture();
        // The host is left out because the host has a part of their own. Guests are picked by
        // round index, so there must be at least as many callers as rounds.
        Character[] callers = [.. Character.All.Where(character => character != Host)];
        var guests = stage.Each(round =>
            callers[round.Index].Create(new SceneObject("Caller", round.Group) { Position = GuestPlace })
        );
        var game = stage.Controller(
            new Game_602_ChallengeController
            {
                middleClock = clock,
                characterAnimator = stage.Rig.LipSync,
                mouthSpriteResolvers = Array.ConvertAll(guests, guest => guest.Mouth),
                game_602_KeyboardAccessibility = new(),
            }
        );
        // The two option layouts below use this test and its opposite, so a round matches exactly
        // one of them: large clocks on the ground, or smaller ones in a row at the table.
        bool HasClock(StagedRound round) => Game_602_ChallengeController.ShowsMiddleClock(round.Number);
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3, 2),
                Layout = Layout.Ground(-3.7f),
                In = HasClock,
            }
        );
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.4f),
                Layout = Layout.Row(Table.Y, width: 8, x: Table.X) with { Anchor = 0.02f },
                In = round => !HasClock(round),
            }
        );
        (stage.Keyboard, stage.RevealOptions) = (game.game_602_KeyboardAccessibility, game.FadeInOptions);

        foreach (var (round, guest) in stage.Rounds.Zip(guests))
        {
            round
                .Question.Before.Sound(Sounds.Knock)
                .Play(guest.Owner, Motions.HopIn)
                .Gesture(guest, Gestures.Wave)
                .Wait(0.6);
            // OnChallengeStarting closes the options, so without this signal after the question
            // they would not be opened to answers.
            round.Question.After.Signal(game.AcceptAnswers);
            round
                .Correct.Before.Gesture(guest, Gestures.Cheer)
                .Gesture(stage.Cast.AvatarFront.Require<Rig>(), Gestures.Clap);
            if (HasClock(round))
            {
                ShowClock(stage, round, game, face);
                LayTea(stage, round.Group, FarCloth, cups: 2, size: 0.6f);
            }
            else
            {
                // The options of these rounds are laid out at the height and the middle of Table
                // too, so moving that point moves table and clocks together.
                stage.Prop(stage.Furniture.Table(640).WithPivot(0.5f, 0.93f), Table, parent: round.Group, order: -8);
                LayTea(stage, round.Group, TeaCloth, cups: 2);
            }
        }
        // Each challenge start gave the lip sync a guest's mouth and turned hand gestures off, so
        // the host needs both back before speaking at the end.
        stage.Ending.Before.Signal(() => game.SpeakWith(stage.Cast.Host.Mouth, gestures: true), "back to the host");
        HoldTheParty(stage, callers);
    }

    /// <summary>All the guests have come in time.</summary>
    private static void HoldTheParty(Stage stage, Character[] callers)
    {
        var party = new SceneObject("Tea party").Hidden();
        LayTea(stage, party, new Vector2(0, -3.5f), cups: stage.Rounds.Count);
        foreach (var round in stage.Rounds)
        {
            // The party has figures of its own, because those of the rounds belong to their
            // round's group. The same index into callers brings back the same characters.
            var place = new Vector2(stage.InRow(round, step: 1.9f), -2);
            var guest = callers[round.Index]
                .Create(new SceneObject("Guest", party) { Position = place, Scale = new(0.75f) })
                .Owner.Require<SortingGroup>();
            (guest.SortingLayer, guest.Order) = (SortingLayer.Default, BehindTable);
        }
        stage.Board(760, 140, new Vector2(0, 2.4f), party, order: -12);
        stage.Ending.Before.Show(party).Sound(Sounds.Pop);
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, 2.4f), step: 1.75f);
    }

    /// <summary>The cups stand in a row before the pot.</summary>
    private static void LayTea(Stage stage, SceneObject group, Vector2 at, int cups, float size = 1)
    {
        stage.Prop(Cloth, at, size * 5.5f, group, order: -8);
        stage.Standing(Pictures.Teapot, at + size * new Vector2(0, 0.15f), 1.3f * size, group);
        // Needs at least two cups, since the spacing divides by their number less one. At size 1,
        // two cups stand at -1.7 and 1.7 from the middle, and five at -1.7, -0.85, 0, 0.85 and
        // 1.7.
        for (var cup = 0; cup < cups; cup++)
            stage.Standing(
                Pictures.Cup,
                at + size * new Vector2(3.4f * cup / (cups - 1) - 1.7f, -0.15f),
                0.8f * size,
                group
            );
    }

    private static void ShowClock(
        Stage stage,
        StagedRound round,
        Game_602_ChallengeController game,
        SpriteRenderer face
    )
    {
        var time = round.Lesson.Shown[0].Fitted(DialSize, DialSize);
        // One dial serves all the rounds with a middle clock, so the time is put on it as the
        // round is prepared and not while the stage is built. The sprite is set before the clock
        // is made visible, so that the last time does not show.
        round.Prepare(() =>
        {
            face.Sprite = time;
            game.MiddleClockOnOff(true);
        });
        var cuckoo = stage.Prop(Pictures.Bird, Doorway, size: 1.1f, round.Group).Hidden();
        round.Correct.Before.Show(cuckoo).Play(cuckoo, Motions.PopIn).Sound(Sounds.Coo).Wait(0.6);
        round.Correct.After.Fade(cuckoo, 0, seconds: 0.2);
    }
}
