/*
 * Sets up a game in which a round is answered by dragging a ball to one of three hoops or by
 * tapping the board above one. Build lays out the columns, the ball and the dolphin, then creates
 * the controller, which calls Deal for each round to register options, drop targets and expected
 * moves. Columns, hoops, boards and words share one index, so their order has to agree. LastShot
 * adds a closing part in which a tap on the dolphin, or a wait that runs out, leads to one throw
 * into the middle hoop.
 */
using static Tembra.Games.Challenge.Game635.Override_Game_635_ChallengeController;
using static Tembra.Games.Challenge.Game635.Override_Game_635_InteractionManager;

namespace Tembra.Games.Challenge.Game635;

/// <summary>
/// On the beach, a dolphin plays basketball in a pool, and the child aims its ball at the hoop with the spoken word.
/// </summary>
public sealed class Game635Scene() : ChallengeScene(635, Setting.Beach, new SightWords(level: 4))
{
    private const float BoardLevel = 1.75f;
    private const float HoopLevel = 0.25f;
    private const float BallSize = 1.3f;
    private const int WordsPerBoard = 2;
    /// <summary>
    /// Written centres its lines with this. Two words on a board get the heights 0.04 + 0.7 * 0.5 =
    /// 0.39 and 0.04 - 0.7 * 0.5 = -0.31, while a single word sits at 0.04.
    /// </summary>
    private const float LineStep = 0.7f;
    private const double TimeToTap = 8;
    private const double ThrowTime = 0.8;

    private static readonly float[] Columns = [-3.3f, 0, 3.3f];
    private static readonly Vector2 BallPlace = new(-1.65f, -2.35f);

    /// <summary>
    /// The name has to stay Shoot, since the script and the controller start the leap by that
    /// trigger. Both tracks return to zero at 0.9, so the dolphin ends where it began.
    /// </summary>
    private static readonly AnimationClip Leap = new AnimationClip(Shoot, 0.9f)
        .Move("", (0, 0, 0), (0.35f, -0.4f, 1.2f), (0.9f, 0, 0))
        .Rotate("", (0, 0), (0.35f, -40), (0.9f, 0));

    /// <summary>
    /// The offsets are relative to where the ball is put, so at a hoop on level 0.25 it falls from
    /// 1.05 to -2.15. The splash is cued at 1.1, when the last key is reached, and Hold keeps the
    /// ball down there until something hides it.
    /// </summary>
    private static readonly AnimationClip Dropping = new AnimationClip("through the hoop", 1.3f, ClipEnd.Hold)
        .Eased(Ease.InQuad)
        .Move("", (0, 0, 0.8f), (0.45f, 0, -0.1f), (1.1f, 0, -2.4f))
        .Cue(1.1f, ball => Fx.Splash.PlayAt(ball.Position));

    public override Sprite Icon => Pictures.Dolphin;

    protected override Line Story =>
        new("The dolphin wants to play basketball!", "¡El delfín quiere jugar básquetbol!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Answers);
        stage.OwnSubjects();
        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        stage.Rules.gameType = GameCategory.DragDrop;
        (stage.Keyboard, stage.Key.RecordsThirdMistake) = (
            new Override_Game_635_KeyboardAccessibilityManagerGenericScript(),
            false
        );
        stage.HowToPlay = new(
            "Drag the ball to its hoop, or tap the word.",
            "Arrastra el balón a su canasta o toca la palabra."
        );
        stage.Prop(PoolArt.Pool, new Vector2(0, -2.3f), parent: stage.Backdrop, order: -20);

        var thrown = stage.Prop(Pictures.Basketball, BallPlace, size: 1, order: 3).Animated(Dropping).Hidden();
        SceneObject[] hoops = [.. Columns.Select(x => Hoop(stage, x))];
        // Built in the same column order as the hoops, because Deal pairs hoops[i] with the word
        // on boards[i].
        SceneObject[] boards = [.. Columns.Select((x, place) => Board(stage, x, BlankBoard(place)))];
        var (ball, dolphin) = (
            BigBall(stage),
            new SceneObject("Dolphin", stage.Play) { Position = new(1.65f, -2.55f) }.Animated(Motions.Bob, Leap)
        );
        // The body is a child of the animated dolphin. ClickOnFish looks for the Animator on the
        // body's parent, and the controller finds the body by its name, so neither the nesting nor
        // the name can change alone.
        var body = stage
            .Prop(Pictures.Dolphin, dolphin.Position, size: 2, dolphin, order: 2)
            .TappedLater(new Override_Game_635_InteractionManager());
        // Placed beside the dolphin rather than under it as a child, so the wake stays on the
        // water during the leap. Order 3 puts it in front of the body, which has order 2.
        stage.Prop(PoolArt.Wake, dolphin.Position - new Vector2(0, 0.75f), order: 3);
        stage.Prop(PoolArt.Ripple, BallPlace - new Vector2(0, 0.5f));
        (body.Name, body.Tag) = (Body, FocusTags.ExtraOptionsDD);
        var game = stage.Controller(
            new Override_Game_635_ChallengeController
            {
                challengeWordData = stage.Each(round => Deal(round, ball, hoops, boards, thrown)),
                basketPoolHighlighter = [.. hoops.Select(hoop => hoop.Highlight())],
                dolphineGameObject = dolphin,
                BigBallGameObject = ball.Part(OptionPart.Picture),
                AnswerBallGameObject = thrown,
                ballFlashPrefab = stage.Prop(PoolArt.Splash, BallPlace, order: 1).Animated(Motions.PopIn).Hidden(),
                waterFlashAudio = Sounds.Splash,
            }
        );
        // The ball is a right option too and is offered first, so the last right option is the
        // board with the word. The falling ball takes the column of that board and the level of
        // the hoops: a right board at (3.3, 1.75) gives (3.3, 0.25).
        foreach (var round in stage.Rounds)
            round.Prepare(() =>
                game.AnswerBallGameObject.Position = round.Options.Last(option => option.IsRight).Object.Position with
                {
                    Y = HoopLevel,
                }
            );
        stage.Every(round => round.Question.Before).Hide(thrown);
        stage.Every(round => round.Correct.Before).Trigger(dolphin, Shoot);
        LastShot(stage, game, body, hoops[1]);
        var floating = game.BigBallGameObject;
        // The last shot has moved the floating ball to the hoop and hidden it, so its place under
        // its parent and its visibility are both restored before it pops in.
        stage
            .Ending.Before.Hide(thrown)
            .Signal(() => (floating.LocalPosition, floating.Active) = (Vector2.Zero, true), "fetch the ball")
            .Play(floating, Motions.PopIn);
    }

    private static SceneObject Hoop(Stage stage, float x)
    {
        stage.Prop(PoolArt.Post, new Vector2(x, HoopLevel - 2.5f), order: -8);
        var hoop = new SceneObject("Hoop", stage.Play) { Position = new(x, HoopLevel) };
        // Reaches from -0.65 to 2.75, so a ball dropped on the board counts as well as one dropped
        // on the net. It takes no pointer, which leaves taps to the board. Neighbouring hoops are
        // 0.9 apart and the ball's collider is 1.4 wide, so it can touch two at once; FindDropZone
        // then takes the nearer.
        hoop.Add(
            new BoxCollider
            {
                Size = new(2.4f, 3.4f),
                Offset = new(0, 0.8f),
                TakesPointer = false,
            }
        );
        stage.Prop(PoolArt.Net, hoop.Position, parent: hoop, order: 4);
        stage.Prop(PoolArt.Glow, hoop.Position, parent: hoop, order: -7).AsHighlight();
        return hoop;
    }

    private static Holder BlankBoard(int place) => Cards.Blank(Hue.At(2 * place), 240, 150);

    private static SceneObject Board(Stage stage, float x, Holder blank)
    {
        var board = stage
            .Prop(blank, new Vector2(x, BoardLevel), order: -6)
            .TappedLater(new Override_Game_635_InteractionManager());
        // Starts without a picture. Deal finds this renderer by its part name, and the controller
        // puts the word of the round into it when a challenge starts.
        stage.Prop(Choices.Gap, board.Position, parent: board, order: -5).Unseen().Name = nameof(OptionPart.Picture);
        stage.Prop(Props.Frame(258, 168, Hue.Yellow), board.Position, parent: board, order: -4).AsHighlight();
        board.Tag = FocusTags.ExtraOptionsOS;
        return board;
    }

    /// <summary>The option that is dragged. Its picture is its child, since it flies on while that is hidden.</summary>
    private static SceneObject BigBall(Stage stage)
    {
        // Stays behind when the ball is dragged off. The end of the overlap between the two
        // colliders is what plays the drip, and OnOverlapEnd recognises this object by its name.
        var place = new SceneObject(Ball, stage.Play) { Position = BallPlace };
        place.Add(new BoxCollider { Size = new(BallSize), TakesPointer = false });
        place.Sounding(Sounds.Drip);
        // The bobbing sits on a parent of its own, because the interaction manager switches off
        // that parent's Animator while the ball is moved. Otherwise the bobbing would go on
        // shifting the ball.
        var holder = new SceneObject("Floating ball", stage.Play) { Position = BallPlace }.Animated(Motions.Bob);
        var ball = new SceneObject("Big ball", holder) { Tag = FocusTags.GameOptionsDD };
        stage.Prop(Pictures.Basketball, BallPlace, BallSize, ball).Name = nameof(OptionPart.Picture);
        ball.Add(new BoxCollider { Size = new(BallSize + 0.1f) });
        ball.Add(new SortingGroup { Order = 10 });
        ball.Add(new TransformAnimation());
        return ball.Add(new Override_Game_635_InteractionManager()).Owner;
    }

    /// <summary>
    /// Offers the ball and then the boards. Odd rounds are played with the one, and even rounds with the others.
    /// </summary>
    private static ChallengeWordData Deal(
        StagedRound round,
        SceneObject ball,
        SceneObject[] hoops,
        SceneObject[] boards,
        SceneObject inNet
    )
    {
        // Has to be offered before the boards: the interaction manager reads the drop targets from
        // option 0.
        var thrown = round.Offer(ball, round.Lesson.Right[0], isRight: true);
        StagedOption[] words =
        [
            .. boards.Zip(
                round.Mixed(boards.Length),
                (board, word) => round.Offer(board, word, word == round.Lesson.Right[0])
            ),
        ];
        // One target for each hoop, in column order. Each carries the feedback start of the board
        // above it, so a drop leads to the same feedback as a tap on that word.
        thrown.Record.targetObjData =
        [
            .. hoops.Zip(
                words,
                (hoop, word) =>
                    new TargetObjData
                    {
                        targetObject = hoop,
                        isCorrectTarget = word.IsRight,
                        spriteObject = word.IsRight ? inNet : null,
                        targetObjIntTime = word.Feedback.Start,
                    }
            ),
        ];
        // The right move comes first, then a wrong one. With the right word in the middle, round 1
        // drags the ball to hoops[1] or, wrongly, to hoops[0], and round 2 taps boards[1] or
        // boards[0].
        round.Turns.Add(new Turn(MoveTo(word => word.IsRight), MoveTo(word => !word.IsRight)));
        var data = Array.ConvertAll(
            words,
            word => new WordData(
                word.Object.Part(OptionPart.Picture).Picture(),
                Printed(word.Choice.Picture),
                !word.IsRight
            )
        );
        return new(data[0], data[1], data[2]);

        Move MoveTo(Predicate<StagedOption> which)
        {
            // Needs a match: FindIndex gives -1 without one, and the array access below would
            // throw. A round therefore has to have both a right and a wrong word.
            var place = Array.FindIndex(words, which);
            return round.Number % 2 == 0 ? Move.Tap(boards[place]) : Move.Drag(ball, hoops[place]);
        }
    }

    /// <summary>All words in one size of type, unless they are too long for it.</summary>
    private static Sprite Printed(Sprite word) => word.Fitted(2.4f, 1.05f);

    /// <summary>A board with the words that were found in some rounds, one below the other.</summary>
    private static Sprite Written(int place, StagedRound[] rounds) =>
        rounds
            .Index()
            .Aggregate(
                BlankBoard(place).Sprite,
                (board, line) =>
                    Mounting.Compose(
                        board,
                        line.Item.Lesson.Right[0].Picture.Fitted(2.4f, LineStep),
                        1,
                        new Vector2(0, 0.04f + LineStep * ((rounds.Length - 1) / 2f - line.Index))
                    )
            );

    /// <summary>
    /// Invites a tap on the dolphin once the rounds are over, shows the words that were found, and
    /// scripts the throw that follows.
    /// </summary>
    private static void LastShot(
        Stage stage,
        Override_Game_635_ChallengeController game,
        SceneObject body,
        SceneObject hoop
    )
    {
        var encore = stage.InvitesAfterwards(
            new("Tap the dolphin for one last shot!", "¡Toca al delfín para el último tiro!")
        );
        encore
            .Before.Signal(() => game.FadeInOutWordSprite(0), "clear the boards")
            .OpensToTaps(body)
            .Signal(game.AcceptOptionInput);
        // Rounds 1 and 2 go on the left board, 3 and 4 on the middle one, 5 and 6 on the right
        // one. A seventh round would need a fourth column.
        foreach (var (place, rounds) in stage.Rounds.Chunk(WordsPerBoard).Index())
            encore.Before.Show(
                stage.Prop(Written(place, rounds), new Vector2(Columns[place], BoardLevel), order: -5).Hidden()
            );
        encore.After.Wait(TimeToTap);
        // Reached when the time to tap has run out. A tap calls the same method through
        // ClickOnFish, so both ways lead to the throw.
        encore.End = game.EndGameJumpToSpecificTime;
        stage.Key.Ending.Add(body.TapWhileOpen());

        // Pinned to the time that EndGameJumpToSpecificTime jumps to, so both have to use the same
        // constant. The floating ball flies to 0.8 above the hoop, which is where the Dropping
        // clip starts, so the swap of the two balls does not show as a jump. The second ball is
        // put in place before it is shown.
        var shot = stage.Script.Pinned("last shot", endGameJumpTime);
        shot.Speech.Wait(0.2)
            .Sound(Sounds.Whoosh)
            .Move(game.BigBallGameObject, hoop.Position + Vector2.UnitY * 0.8f, ThrowTime, hop: 2.5f)
            .Wait(ThrowTime)
            .Hide(game.BigBallGameObject)
            .Signal(() => game.AnswerBallGameObject.Position = hoop.Position, "aim")
            .Show(game.AnswerBallGameObject)
            .Signal(game.PlayRewardOnEndGamePlay)
            .Sound(Sounds.Applause)
            .Wait(2);
        shot.Then(stage.Ending);
    }
}
