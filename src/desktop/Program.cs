Console.WriteLine("dragonship");
