/*
 * Builds a cave with twelve lettered rocks and two monsters, all in a single round. Build shuffles
 * the letters, makes the monsters and the controller, then creates each rock with its two targets
 * and the refusal it may lead to. Letters, labels, places and rocks run in parallel, so the same
 * index must mean the same rock in all of them. Monster 0 is the one for capitals, here as in the
 * controller's Eaters. At the end the monsters walk towards each other and show the letters they
 * ate.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Challenge.Game210;

/// <summary>
/// In the cave, a big monster eats capitals and a little one lowercase letters, until the heap of rocks is gone.
/// </summary>
public sealed class Game210Scene() : ChallengeScene(210, Setting.Cave, new CapitalOrLowercase(level: 3))
{
    /// <summary>
    /// Six letters in two cases make twelve rocks, as many as Places holds. Change one and the
    /// other must follow, since zipping them drops whatever is left over without an error.
    /// </summary>
    private const int Letters = 6;
    private const float RockSize = 1.55f;

    /// <summary>The chips leave the monsters' eyes in view.</summary>
    private const float CrumbScale = 0.5f;

    /// <summary>
    /// The heap's rows lie at -1.6, -0.35 and 0.9. A step of 1.25 is less than the size of a rock,
    /// so the rows overlap a little.
    /// </summary>
    private const float HeapLevel = -1.6f;
    private const float HeapStep = 1.25f;
    private const float FloorLevel = -3.25f;
    private static readonly Vector2 FeetToMouth = Drawn.Step(0, -98);

    private static readonly Line Task = new(
        "The big monster eats capital letters. The little monster eats lowercase letters. Drag each rock to its monster.",
        "El monstruo grande come mayúsculas. El monstruo pequeño come minúsculas. Arrastra cada roca a su monstruo."
    );

    /// <summary>By monster.</summary>
    private static readonly Line[] Refusals =
    [
        new(
            "That is a lowercase letter. The big monster only eats capital letters. Give this rock to the little monster.",
            "Esa letra es minúscula. El monstruo grande solo come mayúsculas. Dale esta roca al monstruo pequeño."
        ),
        new(
            "That is a capital letter. The little monster only eats lowercase letters. Give this rock to the big monster.",
            "Esa letra es mayúscula. El monstruo pequeño solo come minúsculas. Dale esta roca al monstruo grande."
        ),
    ];

    /// <summary>A heap of nine, and three loose on the floor.</summary>
    private static readonly Vector2[] Places =
    [
        .. Layout.Row(HeapLevel + 2 * HeapStep, width: 2 * 1.55f).Places(2, 0),
        .. Layout.Row(HeapLevel + HeapStep, width: 3 * 1.55f).Places(3, 0),
        .. Layout.Row(HeapLevel, width: 4 * 1.55f).Places(4, 0),
        .. Layout.Row(FloorLevel, width: 3 * 2.3f).Places(3, 0),
    ];

    public override Sprite Icon => Monsters.Of(Hue.Purple);

    protected override Line Story =>
        new("Two hungry monsters live in this cave!", "¡En esta cueva viven dos monstruos hambrientos!");

    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        var round = stage.Rounds[0];
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, Line.Empty);
        stage.NeverFadesOptions();
        stage.Director = new G210_GameController { gameData = stage.Rules };
        // The score after a single rock was fed wrongly: 100 - 8 = 92.
        stage.Key.ScoreWithMistakes = 100 - G210_GameController.PointsPerRock;

        // The seed is the game's number, so the rocks lie in the same order each time.
        var dice = new Random(Number);
        char[] letters =
        [
            .. Lesson
                .Rounds(Language, Letters, Number)
                .Select(deal => (char)deal.Right[0].Value)
                .SelectMany(letter => new[] { char.ToUpperInvariant(letter), char.ToLowerInvariant(letter) })
                .OrderBy(_ => dice.Next()),
        ];
        SceneObject[] monsters =
        [
            Monster(stage, 0, Hue.Purple, new Vector2(-4.7f, -0.3f), 1.3f, letters.Where(char.IsUpper)),
            Monster(stage, 1, Hue.Green, new Vector2(4.9f, -0.6f), 0.9f, letters.Where(char.IsLower)),
        ];
        var game = stage.Controller(
            new G210_ChallengeController
            {
                optionLetterReplacement =
                [
                    .. letters.Select(letter => new OptionLetter($"{letter}", $"{letter} glowing")),
                ],
                rockEatAnimObjects =
                [
                    .. monsters.Zip(
                        G210_ChallengeController.Eaters,
                        (monster, eater) =>
                            stage.Crumbs(monster.Position + Vector2.UnitY * eater.MouthHeight, CrumbScale)
                    ),
                ],
                rockShadowObjects =
                [
                    .. Places[G210_RockShadowManager.FirstLooseRock..]
                        .Select(at => stage.Prop(Props.Shadow(), at - Vector2.UnitY * 0.55f, RockSize, round.Group)),
                ],
                monsterEatingSound = Sounds.Munch,
            }
        );
        // The floor comes after the controller, because its shadow manager looks that up when it
        // is created. It is 8 wide, enough for the loose rocks at -2.3, 0 and 2.3, and lets the
        // pointer through.
        var floor = new SceneObject("Floor", stage.Play) { Position = new Vector2(0, FloorLevel) };
        floor.Add(new BoxCollider { Size = new(8, 0.4f), TakesPointer = false });
        floor.Add(new G210_RockShadowManager());

        // One section per monster, made before the rocks because their targets need its start
        // time.
        var refusals = Array.ConvertAll(Refusals, line => Refusal(stage, line));
        var rocks = new List<SceneObject>();
        foreach (var (letter, labels, at) in letters.Zip(game.optionLetterReplacement, Places))
        {
            var (rock, eater) = (Rock(stage, letter, labels, at), char.IsUpper(letter) ? 0 : 1);
            rocks.Add(rock);
            // This picks out the rocks of the heap, whose shadows hang on them and move along.
            // Only the bottom row starts with its shadow on, as the upper rows lie on other rocks.
            // The loose rocks use the shadows given to the controller.
            if (at.Y >= HeapLevel)
                stage
                    .Prop(Props.Shadow(), at - Vector2.UnitY * 0.55f, RockSize, rock, order: -4)
                    .Named(RockHeap.Shadow)
                    .Active = at.Y == HeapLevel;
            // Every rock is right for one of the monsters, so it is offered as right, and
            // isCorrectTarget below decides whether a drop was good.
            var option = round.Offer(rock, Choices.Letter(letter), isRight: true);
            // The name is always said from the capital, so both cases of a letter sound alike.
            option.Data.OptionPickUpAdioClip = stage.Clip(
                Line.Both($"{Wording.Letter(char.ToUpperInvariant(letter))}.")
            );
            option.Record.targetObjData =
            [
                .. monsters.Select(
                    (monster, index) =>
                        new TargetObjData
                        {
                            targetObject = monster,
                            isCorrectTarget = index == eater,
                            targetObjIntTime = refusals[index].Start,
                        }
                ),
            ];
            // The first move feeds the right monster and the second the other one, which is 1 -
            // eater.
            round.Turns.Add(new Turn(Move.Drag(rock, monsters[eater]), Move.Drag(rock, monsters[1 - eater])));
        }
        var heap = Places[..G210_RockShadowManager.FirstLooseRock];
        new SceneObject("Heap", round.Group).Add(new RockHeap(heap, [.. rocks.Take(heap.Length)]));
        // Question and prompt both get the same task in place of their own words, as there is no
        // single answer to ask for.
        Steps.Together([round.Question.Speech, round.Prompt.Speech]).Clear().Say(Task);
        foreach (var (monster, way) in monsters.Zip([new Vector2(2.5f, -1.7f), new Vector2(-2.4f, -1.4f)]))
            stage.Ending.Before.Move(monster, monster.Position + way, 0.8, hop: 0.6f).Sound(Sounds.Giggle).Wait(0.4);
    }

    /// <summary>It lasts until the rock is back in the heap, so that no other is picked up before then.</summary>
    private static Section Refusal(Stage stage, Line line)
    {
        var section = stage.Saying("wrong monster", line, stage.Game.IncorrectAnswerFinished);
        // Speech and wait together last 8.4 seconds, just past the moment when the rock is sent
        // home. A clip of 6 seconds is followed by 2.4 of silence, and one longer than 8.4 by
        // none.
        section.After.Wait(Math.Max(0, G210_ChallengeController.RefusalTime + 0.4 - stage.Clip(line).Length));
        return section;
    }

    /// <param name="eats">In the end, its belly shows them.</param>
    private static SceneObject Monster(
        Stage stage,
        int index,
        Hue hue,
        Vector2 feet,
        float scale,
        IEnumerable<char> eats
    )
    {
        // The position is worked back from the drawing: adding mouthHeight to it lands on the
        // drawn mouth, which is where the controller sends the rocks and where the crumbs appear.
        var (name, idleState, mouthHeight) = G210_ChallengeController.Eaters[index];
        var monster = new SceneObject(name, stage.Play)
        {
            Position = feet + scale * FeetToMouth - Vector2.UnitY * mouthHeight,
        };
        stage.Prop(Mounting.Resized(Monsters.Of(hue, hasHorns: index == 0), scale), feet, parent: monster, order: -4);
        var label = stage.Prop(
            Lettering.Of(index == 0 ? "ABC" : "abc", size: 34 * scale),
            feet + Vector2.UnitY * 0.62f * scale,
            parent: monster,
            order: -3
        );
        var eaten = new SceneObject("What it has eaten", monster).Hidden();
        // Six letters make two rows of three, at 0.78 and 0.46 above the feet before scaling.
        foreach (var (row, some) in eats.Chunk(Letters / 2).Index())
            stage.Prop(
                Lettering.Of(string.Join(" ", some), size: 25 * scale),
                feet + Vector2.UnitY * (0.78f - 0.32f * row) * scale,
                parent: eaten,
                order: -3
            );
        stage.Ending.Before.Hide(label).Show(eaten);
        // The offset counts from the monster's position and not from its feet, hence the
        // subtraction. The collider leaves the pointer alone, so it only catches rocks.
        monster.Add(
            new BoxCollider
            {
                Size = new Vector2(2, 2.4f) * scale,
                Offset = feet + Vector2.UnitY * 1.5f * scale - monster.Position,
                TakesPointer = false,
            }
        );
        // The clip bears the name from Eaters, because the controller plays it by that name before
        // each trigger.
        var idle = new AnimationClip(idleState, 2.4f, ClipEnd.Loop).Stretch(
            "",
            (0, 1, 1),
            (1.2f, 1.015f, 0.99f),
            (2.4f, 1, 1)
        );
        monster.Add(
            new Animator
            {
                States = new AnimationSet(idle)
                    .OnTrigger(RockEatingController.EatTrigger, RockArt.Chewing)
                    .OnTrigger(RockEatingController.RefuseTrigger, Motions.SideToSide),
            }
        );
        return monster;
    }

    private static SceneObject Rock(Stage stage, char letter, OptionLetter labels, Vector2 at)
    {
        // The animator that comes with the breathing is required later, when the controller
        // switches it off for the flight.
        var rock = stage
            .Prop(Holders.Stone, at, RockSize, stage.Rounds[0].Group)
            .AsOption(new G210_InteractionManager())
            .Animated(Motions.Breathe);
        var plain = Lettering.Of($"{letter}", size: 66);
        // The glowing picture holds the plain letter as well, so changing the label replaces the
        // whole sprite and the letter stays readable.
        var glowing = Mounting.Compose(Lights.Halo(56), plain, 1, Vector2.Zero);
        stage
            .Prop(plain, at, parent: rock, order: 1)
            .Add(
                new SpriteResolver
                {
                    Library = new SpriteLibrary()
                        .Add(G210_InteractionManager.Category, labels.mainLetter, plain)
                        .Add(G210_InteractionManager.Category, labels.glowLetter, glowing),
                    Category = G210_InteractionManager.Category,
                    Label = labels.mainLetter,
                }
            );
        return rock;
    }
}
