/*
 * Builds the word machine: a row with a picture and sockets above, letter tiles on a table below,
 * and a green button that hands the word in. Rounds 1, 3 and 5 use one shared row, while rounds 2
 * and 4 have rows of their own. Build makes tiles, words and rows in that order, since each needs
 * the one before, then passes them to the controller by round. The script grows the rows before a
 * question and shrinks them after a right answer. Offer describes the moves that solve a round,
 * and Follow keeps them valid when a tile is replaced by its copy.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game696.Override_Game_696_ChallengeController;

namespace Tembra.Games.Challenge.Game696;

/// <summary>
/// The child plugs letters into a word machine, and each word that it spells lights one more of its lamps.
/// </summary>
public sealed class Game696Scene() : ChallengeScene(696, Setting.LunarWorkshop.Cleared, new SpellTheWord(level: 4))
{
    /// <summary>
    /// The letters of the word are taken first, so wrong ones fill only what is left: a word of
    /// three different letters leaves room for two.
    /// </summary>
    private const int LetterCount = 5;
    /// <summary>
    /// The picture and the sockets are spaced evenly around the middle. For three letters the
    /// picture is at -2.05 * 3 / 2 = -3.075, and the sockets are at -1.025, 1.025 and 3.075.
    /// </summary>
    private const float Apart = 2.05f;
    private const float LetterSize = 1.05f;
    private const float SocketSize = 1.22f;
    private const float SocketLevel = 1.2f;
    private const float TableTop = -2.95f;

    private static Sprite Machine =>
        Composed.Drawn(
            "word machine",
            880,
            700,
            s =>
            {
                s.Bold(Box(392, 100, 22, 240, 4).Paired, Paints.Steel, 3);
                s.Bold(Box(-230, -196, 460, 90, 24), Paints.Steel, 4);
                s.Bold(Box(-432, -124, 864, 236, 30), Paints.Cobalt, 7);
                s.Flat(Box(-418, -110, 836, 204, 22), 0xE8F0FF);
            }
        );

    private static Sprite Socket =>
        Drawn.Sprite(
            "letter socket",
            s =>
            {
                s.Flat(Box(-49, -49, 98, 98, 16), Paints.Steel);
                s.Flat(Box(-42, -42, 84, 84, 12), Ink.Dusk);
                s.Flat(Box(-22, 26, 44, 6, 3), Paints.Lemon);
            }
        );

    protected override Line Story =>
        new("My word machine needs letters to go!", "¡Mi máquina de palabras funciona con letras!");

    /// <summary>The fourth word is as long as a Spanish one in either language.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        (challenge, Language) switch
        {
            (4, Language.Spanish) => SpellTheWord.For(Pictures.Hand, Language, "u"),
            (4, _) => SpellTheWord.For(Pictures.Frog, Language, "u"),
            _ => round,
        };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.NeedsOneAnswer();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag the letters into the machine.", "Arrastra las letras a la máquina.");
        stage.Prop(Machine, new Vector2(0, SocketLevel), order: -12);
        var table = stage.Prop(
            stage.Furniture.Table(860, 80).WithPivot(0.5f, 0.93f),
            new Vector2(0, TableTop),
            order: -8
        );
        stage.Ending.Before.Fade(table, 0);

        // These sockets hang under the play area and not under the group of one round, because
        // three rounds use them.
        var shared = new SceneObject("Shared sockets", stage.Play);
        var parents = stage.Each(round => new SceneObject("Rows", round.Group));
        var letters = stage.Each(round => Letters(stage, round, parents[round.Index]));
        // Tiles are keyed by letter, so a word with the same letter twice gets one tile for both
        // sockets. In the endless challenge the sockets compare names, which lets a copy fill the
        // second.
        var words = stage.Each(round =>
            round.Lesson.Right.Select(letter => letters[round.Index][letter.Value]).ToArray()
        );
        // Built with the picture and word of round 1. The controller later puts in those of rounds
        // 3 and 5 place by place, so these words need as many letters as there are sockets here.
        var sharedRow = Row(stage, stage.Rounds[0], words[0], shared);
        // Odd rounds all get the same array, and the comparisons by reference further down depend
        // on that.
        var rows = stage.Each(round =>
            round.Number % 2 == 1 ? sharedRow : Row(stage, round, words[round.Index], parents[round.Index])
        );
        stage
            .Rounds[^1]
            .Prepare(() =>
            {
                var raised = Vector2.UnitY * RaisedSocket;
                // Its sockets are raised in the last round, but stand no higher on the machine than any others.
                sharedRow[0].Parent!.LocalPosition -= raised;
                // The picture stands at the origin of its parent, so only its height changes,
                // which makes up for the lowering at once. The sockets get the same height when
                // the controller shows the options.
                sharedRow[0].LocalPosition = raised;
            });
        var button = GreenButton(stage);

        // The lists go by round index, so index 2 belongs to challenge 3. The sprites to fade are
        // in lists that can grow and shrink, because the controller adds the copies of the endless
        // supply and takes them out again. The sockets are passed on without the picture that
        // opens each row.
        var game = stage.Controller(
            new Override_Game_696_ChallengeController
            {
                greenButton = button,
                greenButtonPoof = Fx.Poof.CreateHidden(button.Parent).Owner,
                poofSound = Sounds.Poof,
                dropSound = Sounds.Snap,
                incorrectInteractionTimingsByOpportunity = stage.Each(round => round.Correction(Patter.TryAgain).Start),
                opportunityObjects = stage.Each(round => new OpportunityWiseGameObjects(
                    parents[round.Index],
                    rows[round.Index],
                    [.. letters[round.Index].Values]
                )),
                opportunityWiseSpritesToFade = stage.Each(round =>
                    rows[round.Index].Concat(letters[round.Index].Values).Select(Scenery.Picture).ToList()
                ),
                firstSocket = sharedRow[0].Picture(),
                firstSpriteOpp3 = Subject(stage.Rounds[2]),
                firstSpriteOpp5 = Subject(stage.Rounds[4]),
                opp3CorrectOption = words[2],
                opp5CorrectOption = words[4],
                Oppo1_3_5_Object = stage.Prop(
                    Groups.Line([.. "abc".Select((letter, place) => Cards.Letter(letter, Hue.At(place)))]),
                    new Vector2(0, SocketLevel),
                    size: 5.6f
                ),
                option1_3_5_TargetManagers = Sockets(sharedRow),
                option2_TargetManagers = Sockets(rows[1]),
                option4_TargetManagers = Sockets(rows[3]),
            }
        );
        // The shared row occurs three times among the rows, and Distinct keeps its sockets from
        // being registered more than once. The slice leaves out the picture, which takes no
        // letter.
        stage.Keyboard = new Override_Game_696_KeyboardAccessibility
        {
            ContainerManger = new([
                .. rows.Distinct()
                    .SelectMany(row => row[1..])
                    .Select(ContainerScript.In<Game_696_Latest_ContainerScript>),
            ]),
        };

        foreach (var round in stage.Rounds)
        {
            // Only this switches the shared row on and off, since it does not belong to the group
            // of any round.
            round.Prepare(() => shared.Active = rows[round.Index] == sharedRow);
            Offer(round, letters[round.Index], rows[round.Index][1..], button);
        }
        // Only the endless challenge is followed. Its moves would otherwise go on pointing at a
        // tile that is no longer the option.
        game.Copied += (picture, copy) => Follow(stage.Rounds[EndlessChallenge - 1].Turns, picture, copy);
        LightLamps(stage);
        // Rows and tiles are built at scale zero, so they stay unseen until this grows them.
        stage
            .Every(round => round.Question.Before)
            .Signal(() => Scale(game, true), "grow the rows")
            .Sound(Sounds.Robot)
            .Wait(0.4);
        // The letters in the sockets are shrunk apart from the rows, as they have been dragged
        // there and scaled on their own.
        stage
            .Every(round => round.Correct.After)
            .Signal(game.ScaleOutSocketObjects)
            .Signal(() => Scale(game, false), "shrink the rows");

        var spelled = stage
            .Prop(Groups.Line([.. Rounds.Select(Spelled)]), new Vector2(0, SocketLevel), size: 8.8f)
            .Hidden();
        stage.Ending.Before.Enters(spelled);
    }

    private static void Scale(Override_Game_696_ChallengeController game, bool scaleIn)
    {
        game.ScaleTopSocketObjects(scaleIn);
        game.ScaleBottomOptionObjects(scaleIn);
    }

    private static Sprite Spelled(Round round) =>
        Cards.Labelled(round.Shown[0], string.Concat(round.Right.Select(letter => letter.Value)), Hue.Yellow);

    private static Sprite Subject(StagedRound round) =>
        Cards.Picture(round.Lesson.Shown[0], Hue.Yellow).Fitted(SocketSize, SocketSize);

    private static Game_696_Latest_TargetManager[] Sockets(SceneObject[] row) =>
        [.. row[1..].Select(socket => socket.Require<Game_696_Latest_TargetManager>())];

    /// <summary>The picture of the word, and then a socket for each of its letters.</summary>
    private static SceneObject[] Row(Stage stage, StagedRound round, SceneObject[] word, SceneObject parent)
    {
        var level = new SceneObject("Sockets", parent)
        {
            Position = new Vector2(-Apart * word.Length / 2, SocketLevel),
        };
        // The picture takes place 0, so in the loop the length of the list is the place of the
        // next socket: the first is one step to the right of the picture, the second two.
        List<SceneObject> row = [stage.Prop(Subject(round), level.Position, parent: level)];
        foreach (var letter in word)
        {
            row.Add(
                stage.Prop(Socket, level.Position + Vector2.UnitX * Apart * row.Count, SocketSize, level, order: -5)
            );
            // The collider is there to sense a letter and takes no pointer, which leaves the
            // pointer to the tile that lies on the socket.
            row[^1].Add(new BoxCollider { Size = new(0.4f), TakesPointer = false });
            // The tile is only the first target: on the shared row, the controller replaces it for
            // challenges 3 and 5.
            row[^1].Add(new Game_696_Latest_TargetManager { CorrectObj = letter });
        }
        row.ForEach(thing => thing.Scale = Vector2.Zero);
        return [.. row];
    }

    private static Dictionary<object, SceneObject> Letters(Stage stage, StagedRound round, SceneObject parent)
    {
        // The seed is the round's number, so a round lays out its letters in the same order
        // whenever it is built.
        var dice = new Random(round.Number);
        // Right letters must come before wrong ones here, or Take could cut off a letter that the
        // word needs. The shuffle comes last, so that the order on the table gives nothing away.
        var offered = round
            .Lesson.Right.Concat(round.Lesson.Wrong)
            .Select(choice => choice.Value)
            .Distinct()
            .Take(LetterCount)
            .OrderBy(_ => dice.Next());
        Dictionary<object, SceneObject> letters = [];
        foreach (
            var (letter, place) in offered.Zip(Layout.Row(TableTop + 0.8f, width: 10).Places(LetterCount, round.Index))
        )
        {
            // The dictionary grows by one with each tile, which moves the hue on by one from tile
            // to tile.
            var tile = stage.Prop(
                Cards.Letter((char)letter, Hue.At(round.Number + letters.Count)),
                place,
                LetterSize,
                parent
            );
            // The name is more than a label: the sockets of the endless challenge and the search
            // for a missing letter both go by it.
            tile.Add(new BoxCollider { Size = new(LetterSize) });
            (tile.Name, tile.Tag, tile.Scale) = ($"Letter {letter}", FocusTags.GameOptionsDD, Vector2.Zero);
            letters[letter] = tile.AsOption(new Override_Game_696_InteractionManager());
        }
        return letters;
    }

    private static SceneObject GreenButton(Stage stage)
    {
        var button = stage.GreenButton().Hidden();
        // The button gets a parent of its own that stays active while the button comes and goes.
        // The puff of smoke hangs there too, and so does not depend on the button being shown.
        button.Reparent(new SceneObject("Button place", stage.Play) { Position = button.Position });
        button.Tag = FocusTags.ExtraOptionsOS;
        button.Add(new Game_696_GreenButtonInteraction());
        return button.Add(new Override_Game_696_InteractionManager { isGreenButton = true }).Owner;
    }

    private static void Offer(
        StagedRound round,
        Dictionary<object, SceneObject> letters,
        SceneObject[] sockets,
        SceneObject button
    )
    {
        // Even the wrong letters are offered as right, and each socket accepts each of them.
        // Whether the word is correct is decided only when the button is pressed, from what lies
        // in the sockets.
        foreach (var (letter, tile) in letters)
            round.Offer(tile, Choices.Letter((char)letter), isRight: true).Record.targetObjData =
            [
                .. sockets.Select(socket => new TargetObjData { targetObject = socket, isCorrectTarget = true }),
            ];
        // Offered after the letters, because the controller expects the button as the last option.
        round.Offer(button, round.Lesson.Right[0], isRight: true);

        round.Turns.AddRange(
            round.Lesson.Right.Zip(sockets, (letter, socket) => new Turn(Move.Drag(letters[letter.Value], socket)))
        );
        // The last drag also gets a wrong version, which puts the first wrong letter into the last
        // socket and hands that in. This has to come before the button's turn is added, while the
        // last turn is still a drag.
        round.Turns[^1] = round.Turns[^1] with
        {
            Wrong = Move.Drag(letters[round.Lesson.Wrong[0].Value], sockets[^1]),
            HandIn = Move.Tap(button),
        };
        round.Turns.Add(new Turn(Move.Tap(button)));
    }

    /// <summary>Once a letter has been taken, further moves start from its copy.</summary>
    private static void Follow(List<Turn> turns, SceneObject picture, SceneObject copy)
    {
        // Turns are replaced by changed copies, so the loop goes by index to write them back into
        // the same list.
        for (var index = 0; index < turns.Count; index++)
            turns[index] = turns[index] with
            {
                Right = FromCopy(turns[index].Right)!,
                Wrong = FromCopy(turns[index].Wrong),
            };

        // A missing move stays null, since null does not equal the picture. A right move is
        // therefore not null here either.
        Move? FromCopy(Move? move) => move?.Thing == picture ? move with { Thing = copy } : move;
    }

    private static void LightLamps(Stage stage)
    {
        // Each round has a dark lamp from the start. The yellow one that it earns lies at the same
        // spot one order higher, and so covers it.
        foreach (var round in stage.Rounds)
            Lamp(round, Ink.Dusk, order: -11);
        stage.Earns(round => Lamp(round, Paints.Lemon, order: -10), Sounds.Beep);

        SceneObject Lamp(StagedRound round, Ink ink, int order) =>
            stage.Prop(
                Drawn.Sprite($"machine lamp {ink.Value}", s => s.Bold(Disc(0, 0, 22), ink, 3)),
                new Vector2(stage.InRow(round, step: 1), SocketLevel + 2),
                order: order
            );
    }
}
