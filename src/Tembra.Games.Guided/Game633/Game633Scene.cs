/*
 * Stages three rounds in which picture cards are dragged from a bench into empty sockets on a
 * classroom board. Build deals the cards of each round first, then makes the controller, and last
 * hangs the controller's methods on the cues of the rounds. RightPlaces decides how many sockets a
 * round gets and which options are right, and the option numbers in the controller have to agree
 * with it. The first round leads into a demonstration, the second dims its wrong cards, and the
 * third asks for two.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game633;

using Game = Override_GP_Game_633_ChallengeController;

/// <summary>In the classroom, the child pins pictures on the board beside one of their kind.</summary>
public sealed class Game633Scene() : GuidedScene(633, Setting.Classroom, new AllOfAKind(level: 3))
{
    private const int OptionCount = 4;
    private const float CardSize = 2;
    private const float BoardLevel = 2.1f;

    /// <summary>By round, where the controller expects the right options.</summary>
    private static readonly int[][] RightPlaces =
    [
        [1],
        [2],
        [0, 1],
    ];

    /// <summary>By round, where the three that belong together are on the board in the end.</summary>
    private static readonly Vector2[] Pinned = [new(-1.95f, 2.78f), new(1.95f, 2.78f), new(0, 1.48f)];

    protected override Line Story => new("The pictures fell off our board!", "¡Se cayeron los dibujos del pizarrón!");

    /// <summary>
    /// The rows of RightPlaces set the number of rounds, three here. Build also reads Rounds[2] and
    /// Pinned by round, so a row added or removed has to be matched there.
    /// </summary>
    protected override int RoundCount => RightPlaces.Length;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, Patter.DragIt);
        stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage.Keyboard = new Override_GP_Game_633_KeyboardAccessibilityManagerGenericScript();
        var table = Layout.Table();
        var bench = stage.Prop(
            table.Furniture!(stage.Scene.Setting),
            new Vector2(0, table.Places(OptionCount, 0)[0].Y),
            order: -8
        );
        // All that is left by then is on the board.
        stage.Every(round => round.Question.Before).Fade(bench, 1);
        stage.Every(round => round.Solved.Before).Fade(bench, 0);
        // Dealing comes before the controller is made, since WrongPictures reads the options that
        // Deal offers.
        foreach (var round in stage.Rounds)
            Deal(stage, round, table);
        var game = stage.Controller(
            new Game
            {
                headerImages = stage.Each(round =>
                    stage.Prop(Card(round.Lesson.Right[^1]), new Vector2(-2.3f, BoardLevel), parent: round.Group)
                ),
                Opp1_OptionSR_ToFade20percent = WrongPictures(stage.Rounds[0]),
                Opp2_OptionSR_ToFade20percent = WrongPictures(stage.Rounds[1]),
            }
        );
        stage.RevealOptions = game.FadeInOptions;
        stage.Every(round => round.Question.Before).Signal(game.PulseHeaderImageStart);
        stage.Every(round => round.Question.After).Signal(game.PulseHeaderImageStop);

        var (shown, helped, pair) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        // The wrong cards are dimmed, the hint is said, and after two seconds they are brought
        // back to full, so that the demonstration starts with all cards in plain sight.
        shown
            .Question.After.Signal(game.FadeOptionsTo20)
            .Say(shown.Lesson.Hint)
            .Wait(2)
            .Signal(game.FadeInOptionSprites);
        shown.Question.End = game.DemoGamePlay;
        helped.Prompt.After.Signal(game.FadeOptionsTo20);
        // Deal clears this speech before it sets the question, so the extra line has to come after
        // the dealing or it would be lost.
        pair.Question.Speech.Say(new Line("Find two.", "Busca dos."));
        pair.Prompt.End = game.Challenge3GamePlay;
        // The controller jumps to this time once both sockets are filled, and the script goes on
        // from there to the Correct cue.
        stage.Script.Pinned("both found", Game.SolvedTime).Then(pair.Correct);
        foreach (var round in stage.Rounds)
            stage.Exhibits(round.Lesson.Right.Take(3).Select(Card), Pinned[round.Index], step: 1.25f);
    }

    private static SpriteRenderer[] WrongPictures(StagedRound round) =>
        [.. round.Options.Where(option => !option.IsRight).Select(option => option.Object.Picture())];

    private static Sprite Card(Choice choice) => Cards.Picture(choice.Picture, Hue.Blue).Fitted(CardSize, CardSize);

    private static void Deal(Stage stage, StagedRound round, Layout table)
    {
        var (lesson, rightPlaces) = (round.Lesson, RightPlaces[round.Index]);
        // The first kind that has the first right choice among its members names the board. First
        // throws if no kind has it.
        var kind = Lessons.Mathematics.Kind.All.First(kind => kind.Members.Contains(lesson.Right[0].Value));
        var question = Says(
            $"This board is for {kind.Many.English}. What belongs here?",
            $"Aquí van {kind.Many.Spanish}. ¿Qué falta?"
        );
        round.Question.Speech.Clear().Say(question);
        round.Prompt.Speech.Clear().Say(question + lesson.Hint);

        Vector2[] places = [new(0, BoardLevel), new(2.3f, BoardLevel)];
        // Sockets take the last of the places. With one right option only (2.3, 2.1) is open and a
        // second card of the kind fills the middle, while two right options leave both open.
        if (rightPlaces.Length == 1)
            stage.Prop(Card(lesson.Right[1]), places[0], parent: round.Group);
        var sockets = places[^rightPlaces.Length..]
            .Select(at => stage.DropZone(at, size: CardSize, parent: round.Group))
            .ToArray();
        foreach (var socket in sockets)
            stage
                .Prop(Marks.Chosen(new Vector2(CardSize * 0.9f)), socket.Position, parent: socket, order: -4)
                .AsHighlight();

        // Right cards are dealt from the front of the list, while the header shows the last one.
        // The lesson therefore needs three right choices to show no picture twice, and three wrong
        // ones for the rounds with a single right option, as Dequeue throws on an empty queue.
        var (right, wrong) = (new Queue<Choice>(lesson.Right), new Queue<Choice>(lesson.Wrong));
        var feet = table.Places(OptionCount, 0);
        for (var index = 0; index < OptionCount; index++)
        {
            var isRight = rightPlaces.Contains(index);
            var choice = (isRight ? right : wrong).Dequeue();
            // Stepping by 3 modulo 4 puts options 0, 1, 2 and 3 on feet 0, 3, 2 and 1, so each
            // foot is used once. An option count divisible by 3 would stack cards. The lift is 2 *
            // 0.48 = 0.96.
            var at = feet[index * 3 % OptionCount] + Vector2.UnitY * CardSize * 0.48f;
            var card = stage
                .Prop(Card(choice), at, parent: round.Group)
                .AsOption(
                    new Override_GP_Game_633_InteractionManager { Board = stage.Scene.Setting.Place.Board!.Value }
                );
            var option = round.Offer(card, choice, isRight);
            // The last round is the child's own try, which a sound alone corrects.
            var correction = round.Number == Game.PairChallenge ? 0 : option.Feedback.Start;
            option.Data.shouldStayVisible = false;
            // Each option lists all sockets of its round, and a right card is right in any of
            // them, so two right cards can go in either way round.
            option.Record.targetObjData =
            [
                .. sockets.Select(socket => new TargetObjData
                {
                    targetObject = socket,
                    isCorrectTarget = isRight,
                    targetObjIntTime = correction,
                }),
            ];
        }
        var stranger = round.Options.First(option => !option.IsRight).Object;
        // Each right option is paired with one socket, in the last round option 0 with the first
        // and option 1 with the second. The wrong move of a turn takes the first wrong card to
        // that same socket.
        foreach (var (place, socket) in rightPlaces.Zip(sockets))
            round.Turns.Add(new Turn(Move.Drag(round.Options[place].Object, socket), Move.Drag(stranger, socket)));
    }
}
