namespace Tembra.Games.Challenge.Game598;

using Game = Override_Game_598_ChallangeController;

/// <summary>At the market, the child counts three groups of animal customers, and writes their sum with number tiles.</summary>
public sealed class Game598Scene()
    : ChallengeScene(
        598,
        Setting.Market,
        new AddingGroups(
            level: 3,
            [
                [1, 2, 3],
                [2, 4, 1],
                [4, 1, 3],
                [3, 4, 2],
                [4, 2, 3],
            ],
            [Pictures.Rabbit, Pictures.Duck, Pictures.Hedgehog]
        )
    )
{
    private const int Tiles = 10;
    private const float Side = 1.3f;
    private const float Step = 2.85f;
    private const float BoardLevel = -0.1f;
    private const float PenLevel = 2.25f;
    private const float Faint = 0.5f;

    private static readonly Bounds Tray = Bounds.Around(new Vector2(0, -2.5f), new Vector2(8, 2.8f));

    public override Sprite Icon => Pictures.Rabbit;
    protected override Character Host => Character.Qaro;
    protected override Line Story =>
        new("So many animals have come to the market!", "¡Cuántos animales vinieron al mercado!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var counter = new SceneObject("Counter", stage.Play);
        stage.Prop(Props.Tray(680, 240), Tray.Center, parent: counter, order: -9);
        stage.Prop(Props.Panel(860, 130), new Vector2(0, BoardLevel), parent: counter, order: -9);
        SceneObject[] tiles =
        [
            .. Layout.Grid(Tiles / 2, Tray).Places(Tiles, 0).Select((place, index) => Tile(stage, index + 1, place)),
        ];
        SceneObject[] boxes =
        [
            .. Enumerable
                .Range(0, Game.Groups + 1)
                .Select(box => stage.DropZone(Column(box), size: Side + 0.15f).Unseen()),
        ];
        var numbers = Array.ConvertAll(boxes, box => stage.Prop(Choices.Gap, box.Position, Side).Unseen());
        var signs = "++=".Select(
            (sign, box) =>
                stage.Prop(Lettering.Of($"{sign}", size: 90), Column(box) + Vector2.UnitX * Step / 2).Unseen()
        );
        var magic = stage.Script.Section("the host's trick");
        var game = stage.Controller(
            new Game
            {
                Game_598_Material = new(stage.Cast.Host.Owner, stage.Cast.AvatarFront, stage.Cast.AvatarSide),
                NumberSpriteRenderer = [.. tiles.Select(Scenery.Picture)],
                AnswerBoxSpriteRenderer = [.. signs.Concat(boxes).Select(Scenery.Picture)],
                AnswerBoxNumberSpriteRenderer = [.. numbers.Select(Scenery.Picture)],
                calculationBox = [.. stage.Each(round => Pens(stage, round))],
                poofObject = new(size: 0.8f),
                QaroJumpTime = magic.Start,
            }
        );
        stage.Keyboard = new Override_Game_598_KeyboardAccessibilityManagerGenericScript();
        stage.NeverFadesOptions();
        (stage.Rules.gameType, stage.Rules.shouldSkipAfter3WrongAns, stage.OpensOnCover) = (
            GameCategory.DragDrop,
            true,
            true
        );
        stage.HowToPlay = new(
            "Drag a number to the box under each group, and then one for all the animals.",
            "Arrastra un número a la casilla de cada grupo y luego otro para todos los animales."
        );
        stage.RevealOptions = game.FadeInNumberAndANswerBoxes;
        foreach (var round in stage.Rounds)
            Script(round, game, tiles, boxes);

        var encore = stage.InvitesAfterwards(
            new("Tap me, and I will show you a trick!", "¡Tócame y te enseño un truco!")
        );
        encore.Before.Fade(counter, 0).Signal(() => game.StartQaroTouch = true, "wait for a tap on the host");
        encore.End = game.PauseTimeline;
        stage.Key.Ending.Add(new Turn(Move.Tap(stage.Cast.Host.Owner)) { When = () => game.StartQaroTouch });
        foreach (var vanishes in (bool[])[true, false])
            magic
                .Speech.Sound(Sounds.Poof)
                .Effect(Fx.Poof, Floor.Host + Vector2.UnitY, scale: 2)
                .Effect(Fx.Poof, Floor.Avatar + Vector2.UnitY, scale: 2)
                .Signal(() => game.FadeAvatarAndHost(vanishes), "the trick")
                .Wait(1.2);
        magic.Then(stage.Ending);
    }

    private static Vector2 Column(int box) => new(Step * (box - Game.Groups / 2f), BoardLevel);

    private static SceneObject Tile(Stage stage, int number, Vector2 place)
    {
        var (holder, look) = (
            new SceneObject($"Place of {number}", stage.Play) { Position = place },
            Cards.Numeral(number, Hue.Orange)
        );
        var tile = stage.Prop(look, place, Side, holder).Unseen().AsOption(new Override_Game_598_InteractionManager());
        stage.Prop(look, place, Side, holder).Hidden().Opacity = Faint;
        return tile;
    }

    private static CalculationBox Pens(Stage stage, StagedRound round)
    {
        List<SceneObject> animals = [];
        foreach (var (box, group) in round.Lesson.Quantities.Index())
        {
            var pen = Bounds.Around(Column(box) with { Y = PenLevel }, new Vector2(2 * Side));
            stage.Prop(
                Cards.Blank(Hue.At(round.Number + box), 220, 224).Sprite,
                pen.Center,
                parent: round.Group,
                order: -8
            );
            foreach (var place in Layout.Grid(2, pen).Places(group.Count, 0))
            {
                var animal = new SceneObject(group.Thing.Sprite.Name, round.Group) { Position = place };
                stage.Prop(group.Thing, place, size: 1.1f, animal);
                animal.Add(new BoxCollider { Size = new(Side) });
                animal.Add(new Game_598_AnimalInteraction());
                animals.Add(animal);
            }
        }
        return new(
            [.. round.Lesson.Quantities.Select(group => group.Thing.Sprite.Fitted(0.9f, 0.9f))],
            [.. animals],
            [.. Enumerable.Range(0, Game.Groups).Select(box => Props.Frame(116, 116, Hue.At(round.Number + box)))]
        );
    }

    private static void Script(StagedRound round, Game game, SceneObject[] tiles, SceneObject[] boxes)
    {
        int[] counts = [.. round.Lesson.Quantities.Select(group => group.Count)];
        int[] sum = [.. counts, counts.Sum()];
        var numbers = game.AnswerBoxNumberSpriteRenderer;
        foreach (var (index, tile) in tiles.Index())
        {
            var option = round.Offer(tile, Choices.Numeral(index + 1), isRight: true);
            option.Data.isCorrect = sum.Contains(index + 1);
            option.Record.targetObjData =
            [
                .. boxes.Select(
                    (box, place) =>
                        new TargetObjData
                        {
                            targetObject = box,
                            isCorrectTarget = sum[place] == index + 1,
                            spriteObject = numbers[place].Owner,
                        }
                ),
            ];
        }
        foreach (var (place, number) in sum.Index())
        {
            round.Turns.Add(
                new Turn(Move.Drag(tiles[number - 1], boxes[place]), Move.Drag(tiles[number % Tiles], boxes[place]))
            );
            round.Prompt.After.Signal(() => game.WiggleObject(boxes[place]), "point out a box").Wait(0.4);
            round.Skip.Before.Signal(
                () => (numbers[place].Sprite, numbers[place].Alpha) = (tiles[number - 1].Picture().Sprite, 1),
                "fill a box"
            );
        }

        round
            .Question.Before.Signal(game.HandGestureTurnOff)
            .Signal(() => game.FadeEach(numbers[..Game.Groups], Faint), "show what each box counts");
        round
            .FailedPrompt.Speech.Clear()
            .Say(new Line("Tap each animal as you count it.", "Toca cada animal mientras lo cuentas."));
        var keepGoing = round.Section("mistake after a good start", _ => game.PromptFinished);
        keepGoing.Speech.Say(round.Lesson.Reminder);
        var times = round.Data.challangeData;
        (times.challangeAutoCompleteTime, times.challengeSpecialAnimTime) = (keepGoing.Start, round.Correct.Start);
        round.Correct.End = game.SpecialAnimationFinished;
        Steps.Together([round.Correct.After, round.Skip.After]).Signal(game.FadeOutNumberAndAnswerBoxes).Wait(0.4);
    }
}
