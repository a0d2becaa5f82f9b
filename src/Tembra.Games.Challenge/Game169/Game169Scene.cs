/*
 * Build stages a drag game in which a round hangs four mixed socks, with two outlined slots in the
 * crate and the basket as targets. It makes two timeline sections per round, a prompt for the
 * second sock and a reply to the first, and passes their start times on for
 * Game_169_OverrideScript to jump to. Hidden copies in the slots appear as socks land, and fly to
 * the basket as a folded pair when the round is solved. The basket and its contents hang under one
 * object, which is enlarged at the end.
 */
namespace Tembra.Games.Challenge.Game169;

/// <summary>
/// On washing day, the child drags two matching socks off the line into the sock box, and the basket fills.
/// </summary>
public sealed class Game169Scene() : ChallengeScene(169, Setting.Field, new MatchingSocks(level: 3))
{
    private const int Socks = 4;
    private const float SockSize = 2.6f;
    private const float Rope = 3.3f;
    private const float BasketSize = 2.6f;

    /// <summary>How much nearer the basket is at the end.</summary>
    private const float Enlarged = 1.5f;

    private static readonly Vector2 Crate = new(-1.6f, -2.1f);
    private static readonly Vector2 Basket = new(3.2f, -2.5f);
    private static readonly Line SecondSock = new(
        "Now find the sock that matches it.",
        "Ahora busca el calcetín que es igual."
    );

    protected override Line Story =>
        new("The socks are dry. Let's put them away!", "Los calcetines ya están secos. Hay que guardarlos.");

    protected override void Build(Stage stage)
    {
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        stage.HowToPlay = new Line("Drag them onto the board.", "Arrástralos al tablero.");
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, Rope), order: -8);
        stage.Prop(WashingDayArt.SockBox, Crate, order: -6);
        // The socks are centred half their size below the rope, at y 3.3 - 1.3 = 2.0, so that they
        // seem to hang from it.
        var places = Layout.Row(Rope - SockSize / 2, width: 9.4f).Places(Socks, 0);
        foreach (var place in places)
            stage.Prop(WashingDayArt.Peg, new Vector2(place.X + 0.2f, Rope), order: 12);
        var outline = stage.Rounds[0].Lesson.Right[0].Picture.Silhouette(Palette.Gray);
        SceneObject[] slots =
        [
            .. new[] { -1.2f, 1.2f }.Select(x => stage.DropZone(Crate + Vector2.UnitX * x, outline, size: 2.4f)),
        ];

        // In the basket they end, so a child may as well put them there.
        var basket = stage.DropZone(Basket, stage.Furniture.DeepBasket, BasketSize).Unseen();

        stage.KeepsWhatFollows();
        var wash = new SceneObject("Wash", stage.Play);
        // Scaling the group also scales the basket's offset within it, so that is subtracted from
        // the target: 1.5 * (3.2, -2.5) = (4.8, -3.75) sends the group to (-4.8, 1.75), and the
        // basket ends at (0, -2).
        stage
            .Ending.Before.Move(wash, new Vector2(0, -2) - Enlarged * Basket, seconds: 0.8)
            .Scale(wash, Enlarged, seconds: 0.8);
        // The back is at order -2 and the front at 3, so what is drawn between them, such as the
        // clothes at -1, looks as if it were inside.
        stage.Prop(stage.Furniture.DeepBasket, Basket, size: BasketSize, wash, order: -2).OnShadow(-3);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: BasketSize, wash, order: 3);
        foreach (var (place, clothes) in ((Thing[])[Pictures.Pants, Pictures.Shirt]).Index())
            stage.Prop(clothes, Basket + new Vector2(0.9f * place - 0.45f, 0.2f), size: 1.1f, wash, order: -1);

        // These sections are made before the controller, which needs their start times when it is
        // created.
        var prompts = stage.Each(round => round.Section("second prompt", game => game.PromptFinished));
        var game = stage.Controller(
            new Game_169_OverrideScript { secondChallangePromptTime = [.. prompts.Select(prompt => prompt.Start)] }
        );
        foreach (var round in stage.Rounds)
        {
            prompts[round.Index].Speech.Say(SecondSock + round.Lesson.Hint);
            var oneIn = round.Section("first sock in", _ => game.FirstCorrectAnswerFinished);
            oneIn.Speech.Say(SecondSock);
            // One hidden copy of the matching sock per slot. The controller turns it on when a
            // dragged sock lands there.
            SceneObject[] boxed =
            [
                .. slots.Select(slot =>
                    stage.Prop(round.Lesson.Right[0].Picture, slot.Position, size: 2.4f, round.Group).Hidden()
                ),
            ];
            // The two slots must stay ahead of the basket in this list. The controller picks entry
            // 0 or 1 by the number of right drops, wherever the sock was let go, and flies it to
            // that entry's spriteObject, which the basket's entry does not set.
            foreach (var (choice, place) in round.Mixed(Socks).Zip(places))
                Hang(
                    stage,
                    round,
                    choice,
                    place,
                    [
                        .. slots.Select(
                            (slot, index) =>
                                new TargetObjData
                                {
                                    targetObject = slot,
                                    isCorrectTarget = true,
                                    spriteObject = boxed[index],
                                    targetObjIntTime = oneIn.Start,
                                }
                        ),
                        new TargetObjData { targetObject = basket, isCorrectTarget = true },
                    ]
                );
            var odd = Move.Drag(round.Options.First(option => !option.IsRight).Object, slots[0]);
            round.Turns.AddRange(
                round
                    .Options.Where(option => option.IsRight)
                    .Zip(slots, (option, slot) => new Turn(Move.Drag(option.Object, slot), odd))
            );

            // Pairs lie 0.42 apart, and odd indexes 0.2 higher: from the basket's middle, index 0
            // is at (-0.84, 0.3) and index 3 at (0.42, 0.5).
            var folded = stage
                .Prop(
                    round.Lesson.Right[0].Picture,
                    Basket + new Vector2(0.42f * (round.Index - 2), 0.3f + round.Index % 2 * 0.2f),
                    size: 1.1f,
                    wash
                )
                .Hidden();
            // The second sock is a child of folded, so hiding or showing folded does it for the
            // pair.
            stage.Prop(
                round.Lesson.Right[0].Picture,
                folded.Position + new Vector2(0.17f, 0.14f),
                size: 1.1f,
                folded,
                order: -1
            );
            // Scaled by 0.45, a copy of size 2.4 comes to 1.08, close to the folded sock's 1.1, so
            // the swap hardly shows.
            foreach (var sock in boxed)
                round
                    .Solved.After.Move(sock, folded.Position, 0.6, hop: 1.6f)
                    .Scale(sock, 0.45f, 0.6)
                    .Wait(0.6)
                    .Hide(sock)
                    .Show(folded)
                    .Sound(Sounds.Drop);
        }
    }

    private static void Hang(Stage stage, StagedRound round, Choice choice, Vector2 place, TargetObjData[] slots)
    {
        var sock = stage.Prop(choice.Picture, place, SockSize, round.Group).AsOption().Unseen();
        sock.Require<BoxCollider>().Destroy();
        sock.Add(new PolygonCollider());
        var isRight = round.Lesson.Right.Contains(choice);
        var option = round.Offer(
            sock,
            choice with
            {
                Naming = new("That sock has no match here.", "Ese calcetín no tiene pareja aquí."),
            },
            isRight
        );
        option.Data.shouldStayVisible = !isRight;
        // A wrong sock gets copies of the entries, with its own feedback section as the jump time
        // for whichever target it is dropped on.
        option.Record.targetObjData = isRight
            ? slots
            : [.. slots.Select(slot => slot with { targetObjIntTime = option.Feedback.Start })];
    }
}
