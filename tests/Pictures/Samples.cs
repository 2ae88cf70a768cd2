using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What the screens show in the pictures where their file has no sample.</summary>
internal static class Samples
{
    private static readonly string[] Junk =
    [
        "crossbow_4 epic 19/40 ***", "blade_2 uncommon 3/20 *", "blade_1 ordinary 1/10 selected", "blade_1 ordinary 1/10 selected",
        "helmet_hood_1 ordinary 4/10 selected", "helmet_guard_1 ordinary 1/10", "armour_leather_2 uncommon 7/20 *",
        "armour_leather_1 ordinary 2/10 selected", "armour_mail_1 ordinary 1/10", "amulet_fang_3 rare 11/30 **", "amulet_fang_1 ordinary 1/10",
        "amulet_heart_1 ordinary 2/10", "amulet_heart_1 ordinary 1/10", "amulet_ember_2 uncommon 6/20 *", "amulet_ember_1 ordinary 1/10",
        "helmet_hood_2 uncommon 9/20 *", "staff_1 ordinary 3/10", "rune_3 rare 12/30 **", "rune_1 ordinary 1/10", "staff_2 uncommon 5/20 *",
        "armour_mail_1 ordinary 1/10", "armour_leather_1 ordinary 1/10", "helmet_hood_1 ordinary 1/10", "helmet_guard_1 ordinary 2/10",
        "amulet_fang_1 ordinary 1/10", "crossbow_2 uncommon 4/20 *", "crossbow_1 ordinary 1/10", "crossbow_1 ordinary 1/10",
        "armour_mail_1 ordinary 3/10",
    ];

    private static readonly Dictionary<string, Action<SampleScreen>> Fillers = new()
    {
        ["03-hub"] = screen =>
        {
            screen.Find<LivingScene>("_background").Backdrop = "story_castle";
            screen.Find<Bar>("_progressLineTransform").Jump(.69f);
            foreach (var button in (string[])["CommunityButton", "DailyBonusButton", "AdMarathonButton", "HeroButton", "ShopButton"]) screen.Find<Piece>(button).Set("pin", true);
            foreach (var (button, number) in (ReadOnlySpan<(string, string)>)[("InventoryButton", "3"), ("MissionButton", "2")])
                screen.Find<Piece>(button).Set("pin", true).Set("number", number);
            foreach (var points in (ReadOnlySpan<int>)[0, 10, 40, 60, 80, 100, 120])
                screen.Put("_contentTransform", "mark", points * 7.6f, 112, 56).Set("value", points).SetState("reached", points <= 80);
            foreach (var reward in (string[])["10|chest-common|claimed", "40|crown|claimed", "60|chest-common|ready", "80|map|claimed", "100|chest-rare", "120|scroll-weapon"])
            {
                var (points, size) = (int.Parse(reward.Split('|')[0]), reward.Contains("00|") || reward.StartsWith("40") ? 84 : 68);
                var piece = screen.Put("_contentTransform", "actReward", 28 + points * 7.6f - size / 2, 106 - size, size);
                piece.Set("icon", reward.Contains("crown") ? "ui/selma" : "icons/" + reward.Split('|')[1]).Set("pin", reward.Contains("ready"));
                if (reward.Split('|') is [_, _, var state]) piece.SetState(state);
            }
        },
        ["04-hero"] = screen =>
        {
            screen.Fill("_passiveContainer", ["CritChance|8%|Lv. 21: +4%", "HealthRecovery|+13|Lv. 21: +8", "CritMultiplier|160%|"],
                (piece, talent) => piece.Set("text", "ui.characteristics." + talent[0]).Set("now", talent[1]).Set("next", talent[2]));
            Costs(screen, "_materialsContainer", "icons/crystal-green|uncommon|850/610", "icons/scroll-crossbowman|rare|4/3");
        },
        ["05-inventory"] = FillInventory,
        ["06-breakdown"] = screen =>
        {
            screen.FillSlots("_content", Junk);
            screen.FillSlots("_contentPanel", "icons/scroll-weapon ordinary ×4", "icons/scroll-helmet ordinary ×3", "icons/scroll-armor ordinary ×2",
                "weapon_jetton_1 ordinary ×1");
        },
        ["07-enhance"] = screen =>
        {
            screen.FillSlots("_content", Junk[1..25]);
            screen.FillSlot(screen.Find<Piece>("_slot"), "crossbow_4 epic 19/40 ***");
            screen.Find<Bar>("_barImage").Jump(.64f);
            screen.Fill("_characteristicsContainer", ["BaseDamage|+38|+45", "SpecialDamage|+57|+67", "CritChance|3%|4%"],
                (piece, stat) => piece.Set("text", "ui.characteristics." + stat[0]).Set("old", stat[1]).Set("new", stat[2]));
        },
        ["08-shop-chests"] = screen => Offers(screen, "chest", "CommonChest||free", "CommonChest.Pack||gray|<icon icons/currency-soft> 2200|#8E86B8",
            "EpicChest||blue|<icon icons/currency-hard> 100", "EpicChest.Pack||blue|<icon icons/currency-hard> 900"),
        ["09-shop-crystals"] = screen => Offers(screen, "gem", "TinyOfGem|220|green|US $1.99|#045A39", "FistfulOfGem|610|green|US $4.99|#045A39",
            "BucketOfGem|1,340|green|US $9.99|#045A39", "ChestOfGem|2,800|green|US $19.99|#045A39", "HeapOfGem|7,370|green|US $49.99|#045A39",
            "VaultOfGem|15,710|green|US $99.99|#045A39"),
        ["10-shop-gold"] = screen => Offers(screen, "gold", "TinyOfGold|500|blue|<icon icons/currency-hard> 50",
            "SackOfGold|1200+100 Bonus|blue|<icon icons/currency-hard> 120", "ChestOfGold|3000+450 Bonus|blue|<icon icons/currency-hard> 300|#FFFFFF|#FF6A3A|#E8383B",
            "AChestsOfGold|7000+1400 Bonus|blue|<icon icons/currency-hard> 700", "CartOfGold|15000+3750 Bonus|blue|<icon icons/currency-hard> 1500",
            "MountainOfGold|35000+10500 Bonus|blue|<icon icons/currency-hard> 3500|#FFFFFF|#BFD8A0|#2F7FE0"),
        ["12-rewards"] = screen => screen.Rewards("_gachaRewards", "amulet_ember_4|epic|Lv. 1/40", "weapon_jetton_1|rare|×2",
            "icons/scroll-weapon|ordinary|×9", "icons/crystal-green|uncommon|×180", "icons/currency-soft|empty|1250"),
        ["14-tasks-daily"] = screen =>
        {
            screen.Fill("_questPanels", ["win|1|2 / 2", "chest|1|1 / 1", "kill|0.617|37 / 60", "enhance|0.5|1 / 2"], FillTask);
            screen.Find<Bar>("mainProgressImage").Jump(.6f);
            screen.Fill("MainDailyQuestReward", ["icons/currency-hard|60", "icons/currency-soft|900"],
                (piece, gain) => piece.Set("icon", gain[0]).Set("amount", gain[1]));
        },
        ["15-tasks-progress"] = screen => screen.Fill("_questPanels",
        [
            "crossbow_4|epic|150|1|12 / 10", "armour_mail_3|rare|100|0.55|11 / 20", "amulet_fang_4|epic|300|0.6|12 / 20", "helmet_guard_5|legendary|400|0.22|11 / 50",
        ], (piece, task) =>
        {
            piece.Set("text", "dailyquest.rooms.title").Set("detail", "dailyquest.rooms.description").Set("amount", task[2]).Set("count", task[4]);
            piece.Set("fill", task[3] == "1" ? "green" : "blue").Set("claim", task[3] == "1").Set("item", screen.ItemOf(task[0])).Set("quality", task[1]);
            piece.SceneObject.FindChild("progressImage")!.Get<Bar>().Jump(float.Parse(task[3]));
        }),
        ["16-assignments"] = screen =>
        {
            screen.Fill("DungeonMissionsList", ["hunt.garden|middle|hunt", "search.castle|short|search", "scout.castle|short|scout", "destroy.garden|long|destroy"],
                (piece, mission) => piece.Set("text", $"assignment.{mission[0]}.title").Set("short", $"assignment.{mission[0]}.description.short")
                    .Set("length", "id." + mission[1]).Set("icon", "icons/mission/" + mission[2]).SetState("selected", mission[2] == "hunt"));
            screen.FillSlots("rewardContainer", "icons/currency-soft empty 640", "icons/crystal-green uncommon ×120", "weapon_jetton_1 rare ×1", "icons/scroll-any ordinary");
        },
        ["18-language"] = screen => screen.Fill("_content", ["rus|Русский", "eng|English"],
            (piece, language) => piece.Set("icon", "icons/flag-" + language[0]).Set("value", language[1]).SetState("selected", language[0] == "eng")),
        ["22-marathon"] = screen =>
        {
            screen.Rewards("_rewardContainer", "icons/currency-soft|empty|250", "icons/crystal-green|uncommon|×60", "icons/scroll-weapon|ordinary|×3", "icons/currency-hard|empty|20");
            screen.Find<Bar>("_fillLine").Jump(.5f);
        },
        ["27-stats"] = screen => screen.Stats("_passiveContainer", "#FFFFFF", [.. new[]
        {
            "BaseDamage|148", "SpecialDamage|340", "FireDamage|12", "CritChance|8%", "CritMultiplier|160%", "Health|820", "HealthRecovery|34", "BaseResist|6%",
            "FireResist|14%", "FrostResist|0%", "ElectricityResist|0%", "AcidResist|5%", "HeavyResist|9%", "TrapsResists|10%", "MoveSpeed|4.9", "AttackRange|7",
            "ReCharge|0", "Luck|3",
        }.Select(stat => "ui.characteristics." + stat)]),
        ["39-defeat"] = screen => screen.Rewards("RewardGrid", "icons/currency-soft|empty|340", "icons/crystal-green|uncommon|×85", "icons/scroll-weapon|ordinary|×2"),
        ["40-victory"] = screen => screen.Rewards("rewardTransform", "icons/currency-soft|empty|1250", "icons/currency-hard|empty|15", "icons/crystal-green|uncommon|×180",
            "icons/scroll-weapon|ordinary|×4", "weapon_jetton_1|rare|×1"),
    };

    public static void Fill(string name, SampleScreen screen)
    {
        if (Fillers.TryGetValue(name, out var fill)) fill(screen);
        if (name.StartsWith('3') && screen.Has("ArtifactsBar")) FillFight(screen, name);
    }

    private static void FillFight(SampleScreen screen, string name)
    {
        if (screen.Has("health")) screen.Find<Bar>("health").Jump(name == "32-hud-boss" ? .6f : .82f);
        screen.Fill("ArtifactsBar", ["ring_life|uncommon", "fiery_arrow|legendary", "armored_boots|rare", "quiver_gorgon|epic"],
            (piece, artifact) => piece.Set("icon", "icons/artifacts/" + artifact[0]).Set("quality", artifact[1]));
        if (screen.Has("_barPanel")) screen.Find<Bar>("_barPanel").Jump(.7f);
    }

    private static void FillInventory(SampleScreen screen)
    {
        const string Chosen = "crossbow_heavy_5 legendary 24/50 #2";
        screen.FillSlots("_content", Chosen + " equipped selected", "crossbow_4 epic 19/40 ***", "blade_3 rare 14/30 ** equipped", "blade_2 uncommon 3/20 * pin",
            "helmet_guard_3 rare 18/30 ** equipped", "helmet_hood_1 ordinary 4/10", "armour_mail_4 epic 21/40 *** equipped", "armour_leather_2 uncommon 7/20 *",
            "amulet_ember_4 epic 12/40 *** equipped", "amulet_fang_1 ordinary 1/10 pin", "amulet_heart_1 ordinary 2/10", "icons/scroll-weapon ordinary ×14",
            "icons/scroll-armor ordinary ×9", "icons/scroll-helmet ordinary ×11", "weapon_jetton_1 rare ×3", "icons/crystal-green uncommon ×850",
            "icons/crystal-blue rare ×120", "icons/crystal-white ordinary ×340", "icons/scroll-crossbowman rare ×4", "icons/scroll-sorceress rare ×2");
        (string Slot, string Item)[] worn =
        [
            ("_slot", Chosen), ("_gachaSlots.weapon", Chosen), ("_gachaSlots.secondWeapon", "blade_3 rare 14/30 **"), ("_gachaSlots.helmet", "helmet_guard_3 rare 18/30 **"),
            ("_gachaSlots.armor", "armour_mail_4 epic 21/40 ***"), ("_gachaSlots.amulet", "amulet_ember_4 epic 12/40 ***"),
        ];
        foreach (var (slot, item) in worn) screen.FillSlot(screen.Find<Piece>(slot), item);
        screen.Fill("_characteristicsContainer", ["BaseDamage|+62|+66", "SpecialDamage|+248|+263"],
            (piece, stat) => piece.Set("text", "ui.characteristics." + stat[0]).Set("now", stat[1]).Set("next", stat[2]));
        Costs(screen, "_enhanceResources", "icons/scroll-weapon|ordinary|14/6", "weapon_jetton_5|legendary|3/2");
    }

    private static void FillTask(Piece piece, string[] task)
    {
        var isDone = task[1] == "1";
        piece.Set("text", $"dailyquest.{task[0]}.title").Set("detail", $"dailyquest.{task[0]}.description").Set("count", task[2]);
        piece.Set("fill", isDone ? "green" : "blue").Set("claim", isDone).Set("go", !isDone);
        piece.SceneObject.FindChild("progressImage")!.Get<Bar>().Jump(float.Parse(task[1]));
    }

    private static void Costs(SampleScreen screen, string list, params string[] costs) => screen.Fill(list, costs,
        (piece, cost) => piece.Set("icon", screen.ItemOf(cost[0])).Set("quality", cost[1]).Set("amount", cost[2]));

    private static void Offers(SampleScreen screen, string shelf, params string[] offers) => screen.Fill("_content", offers, (piece, offer) =>
    {
        piece.Set("text", $"ui.hero.shop.panel.{shelf}.{offer[0]}").Set("picture", offer[0].Replace(".", "")).Set("benefit", offer[1].Length > 0 ? offer[1] : null);
        if (shelf == "gem") piece.Set("benefitColor", "#FFFFFF");
        if (offer[2] == "free")
        {
            piece.Set("free", 1);
            return;
        }
        piece.Set("color", offer[2]).Set("price", offer[3]).Set("priceColor", offer.ElementAtOrDefault(4));
        if (offer.Length > 5) piece.Set("glow", offer[5]).Set("mark", offer[0] == "ChestOfGold" ? "ui.label.popular" : "ui.label.best").Set("markColor", offer[6]);
    });
}
