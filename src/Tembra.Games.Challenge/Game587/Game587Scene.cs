/*
 * Stages a shadow show in depth layers around one sheet: monsters at order -9, the sheet at -8,
 * the shadow at -7 and the revealed thing at -6. The controller receives the shadows and monster
 * pictures by challenge and swaps them as challenges start. The timeline signals it to fade the
 * shadow in before the question and out once the round is solved. A loop then adds to each round a
 * second monster and the thing that made the shadow.
 */
namespace Tembra.Games.Challenge.Game587;

/// <summary>
/// In the playroom, two shy monsters put on a shadow show, and the child tells what makes each shadow.
/// </summary>
public sealed class Game587Scene() : ChallengeScene(587, Setting.Playroom, new Shadows(level: 4))
{
    private const float ShadowSize = 2.9f;
    private static readonly Vector2 SheetPlace = new(0, 2);

    public override Sprite Icon => Pictures.Flashlight;

    protected override Line Story =>
        new("Two shy monsters are putting on a shadow show!", "¡Dos monstruos tímidos hacen un teatro de sombras!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Key.ReplacesWhatIsAsked = true;
        stage.OwnSubjects();
        stage.Keyboard = new Game587_KeyboardAccessibilityManager();
        stage.Prop(ShadowTheatreArt.Sheet, SheetPlace, order: -8);
        // The picture given here is a placeholder, since the controller sets the sprite of a
        // container when its turn comes. Order -9 puts it behind the sheet, so just what sticks
        // out at the side is seen.
        SpriteRenderer Peeping(float x) =>
            stage
                .Prop(ShadowTheatreArt.GreenHand(4), SheetPlace + new Vector2(x, -0.6f), order: -9)
                .Animated(Motions.Sway)
                .Picture();
        // The entries of monsterSprite must keep the order in which the controller goes through
        // its containers: green hand, zebra hand, green hand, zebra head, green hand.
        var game = stage.Controller(
            new Game587_ChallenegControllerOverride
            {
                shadowSprite = stage.Each(round => round.Lesson.Shown[0].Fitted(ShadowSize, ShadowSize)),
                monsterSprite =
                [
                    ShadowTheatreArt.GreenHand(4),
                    ShadowTheatreArt.ZebraHand,
                    ShadowTheatreArt.GreenHand(3),
                    ShadowTheatreArt.ZebraHead,
                    ShadowTheatreArt.GreenHand(2),
                ],
                shadowContainer = stage
                    .Prop(Rounds[0].Shown[0], SheetPlace, order: -7)
                    .Unseen()
                    .Animated(Motions.Sway)
                    .Picture(),
                greenMonsterHandContainer = Peeping(-2.3f),
                zebraMonsterHandContainer = Peeping(2.3f).Owner.Hidden().Picture(),
                zebraMonsterHeadContainer = Peeping(2.5f).Owner.Hidden().Picture(),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Block,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.8f),
            }
        );

        // Those who were on before take a bow.
        stage.Reunites(stage.Rounds.SkipLast(1).Select(round => round.Answer), level: -3.7f, step: 2.2f);

        stage.Intro.Before.Trigger(stage.Cast.AvatarFront, "Av_F_Sitting_Idle");
        stage.Every(round => round.Question.Before).Signal(game.FadeInShadow);
        // An odd number puts the zebra hand at x 2.3 and an even one the green hand at x -2.3.
        // That is the side across from the controller's monster, which is green in odd challenges.
        foreach (var round in stage.Rounds)
        {
            // The other monster keeps behind the sheet all the while.
            var (other, side) =
                round.Number % 2 == 0 ? (ShadowTheatreArt.GreenHand(4), -1) : (ShadowTheatreArt.ZebraHand, 1);
            stage
                .Prop(other, SheetPlace + new Vector2(side * 2.3f, -0.6f), parent: round.Group, order: -9)
                .Animated(Motions.Sway);

            var thing = stage.Prop(round.Right.Choice.Picture, SheetPlace, ShadowSize, round.Group, order: -6).Hidden();
            // The shadow is told to fade before the thing enters, as both are at SheetPlace.
            round.Solved.After.Signal(game.FadeOutShadow).Enters(thing).Sound(Sounds.Giggle).Wait(1);
        }
    }
}
